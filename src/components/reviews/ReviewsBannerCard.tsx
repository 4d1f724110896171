import { StyleSheet, View } from 'react-native';
import type { ReviewProduct } from '#/features/home/models/ProductsToReview';
import { I18nService } from '#/i18n/I18nService';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { Button } from '../atoms/Button';
import { Icon } from '../atoms/Icon';
import { Image } from '../atoms/Image';
import { Text } from '../atoms/Text';
import { ReviewUtils } from './ReviewUtils';

const { colors } = theme;

interface Props {
  data: readonly ReviewProduct[];
  title: string;
  buttonText: string;
  onButtonPressed: () => void;
  onCrossIconPressed: () => void;
  noOfImagesShown?: number;
}

/** Asks for ratings, with the faces of the products. */
export function ReviewsBannerCard({ data, title, buttonText, noOfImagesShown = 7, ...props }: Props) {
  const more = data.length - noOfImagesShown;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Text type="large" textType="bold" accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Icon
          name="clear"
          size={20}
          color={colors.coolGray}
          accessibilityLabel={I18nService.t('discovery:close')}
          onPress={props.onCrossIconPressed}
        />
      </View>
      <View style={styles.row}>
        {data.slice(0, noOfImagesShown).map(({ productCode, thumbnailUrl }, place) => (
          <View key={productCode} style={[styles.ring, { zIndex: noOfImagesShown - place }]}>
            <Image source={{ uri: thumbnailUrl }} width={44} height={44} resizeMode="cover" />
          </View>
        ))}
        {more > 0 && <Text textType="bold" style={styles.more}>{`+${more}`}</Text>}
      </View>
      <Button
        textType="bold"
        title={buttonText}
        containerStyle={[styles.button, { backgroundColor: ReviewUtils.buttonTextColor() }]}
        onPress={props.onButtonPressed}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 12, borderWidth: 1, borderColor: colors.superLightGray },
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  ring: { marginEnd: -10, borderWidth: 2, borderRadius: 24, borderColor: colors.white, overflow: 'hidden' },
  more: { marginStart: 16, color: colors.coolGray },
  button: { height: PlatformUtils.isIOS() ? 50 : 48 },
});
