import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '#/components/atoms/Image';
import { Text } from '#/components/atoms/Text';
import { Touchable } from '#/components/atoms/Touchable';
import { PriceTagWithBasePrice } from '#/components/product/PriceTagWithBasePrice';
import type { SearchProduct } from '#/features/search/models/SearchProduct';
import { tapOnly } from '#/platform/look/tapOnly';

const side = 118;

interface Props extends Pick<SearchProduct, 'name' | 'price' | 'wasPrice'> {
  imageUrl: string;
  testId: string;
  onOpen: () => void;
  /** Its choices, under the price. */
  children: ReactNode;
}

/** One product of a set or a bundle. */
export const PieceRow = ({ name, price, wasPrice, imageUrl, testId, onOpen, children }: Props) => (
  <View style={styles.row} testID={testId}>
    <Touchable accessible={false} focusable={false} onPress={tapOnly(onOpen)}>
      <Image source={{ uri: imageUrl }} width={side} height={side} resizeMode="cover" />
    </Touchable>
    <View style={styles.details}>
      <View>
        <Touchable accessibilityRole="link" onPress={onOpen}>
          <Text type="small" numberOfLines={2}>
            {name}
          </Text>
        </Touchable>
        <PriceTagWithBasePrice price={price} wasPrice={wasPrice} />
      </View>
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 16, paddingVertical: 16 },
  details: { flex: 1, gap: 8 },
});
