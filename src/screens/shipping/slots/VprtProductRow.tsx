import { StyleSheet, View } from 'react-native';
import { Image } from '#/components/atoms/Image';
import { Text } from '#/components/atoms/Text';
import { NotReturnableNote } from '#/components/checkout/NotReturnableNote';
import type { Entries } from '#/features/cart/models/Entries';

export const VprtProductRow = ({ entry: { thumbnailImage, product } }: { entry: Entries }) => (
  <View style={styles.row}>
    <Image source={{ uri: thumbnailImage }} width={75} height={75} resizeMode="contain" />
    <View style={styles.words}>
      <Text type="smaller" isMuted>
        {product.concept?.name}
      </Text>
      <Text>{product.name}</Text>
      <NotReturnableNote isNonReturnable={product.isProductNonReturnable} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  words: { flex: 1, gap: 2 },
});
