import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/atoms/Button';
import { Image } from '#/components/atoms/Image';
import { Text } from '#/components/atoms/Text';
import { Touchable } from '#/components/atoms/Touchable';
import { StarRating } from '#/components/product/StarRating';
import { ConfigHelper } from '#/config/ConfigHelper';
import type { CustomerReview } from '#/features/customer/models/CustomerReview';
import { DateUtil } from '#/i18n/DateUtil';
import { I18nService } from '#/i18n/I18nService';
import { useLocale } from '#/i18n/useLocale';
import { tapOnly } from '#/platform/look/tapOnly';
import { type ImageName, Images } from '#/theme/Images';
import { ImageUtils } from '#/theme/ImageUtils';
import { theme } from '#/theme/theme';
import { orderLook } from '../orderLook';

const { colors } = theme;

const dotColors = new Map<string, string>([
  ['PENDING', colors.yellowOrange],
  ['APPROVED', colors.darkSeaFoamGreen],
]);

interface Props {
  review: CustomerReview;
  onDeletePress(id: string): void;
  onProductPress(code: string, name: string): void;
}

export const ReviewCard = memo(function ReviewCard({ review, onDeletePress, onProductPress }: Props) {
  const locale = useLocale();
  const { product, productName } = review;
  const brand = product.concept.code.trim() || ConfigHelper.getConcept();
  const logo = Images[ImageUtils.getConceptLogoResource(brand, locale) as ImageName];
  return (
    <View style={[orderLook.card, styles.card]}>
      <View style={[styles.part, styles.head]}>
        <Touchable
          accessibilityRole="link"
          accessibilityLabel={productName}
          onPress={tapOnly(() => onProductPress(product.code, productName))}
        >
          <Image source={{ uri: review.productThumbnail }} width={104} height={104} resizeMode="contain" />
        </Touchable>
        <View style={styles.words}>
          {logo && <Image source={logo} width={93} height={24} resizeMode="contain" fixedAxis="height" />}
          <Text numberOfLines={2}>{productName}</Text>
          <View style={orderLook.row}>
            <View
              style={[styles.dot, { backgroundColor: dotColors.get(review.approvalStatus) ?? colors.tomato }]}
            />
            <Text isMuted>{review.approvalStatusName}</Text>
          </View>
        </View>
      </View>
      <View style={styles.part}>
        <Text type="regular" textType="medium" numberOfLines={2}>
          {review.headline}
        </Text>
        <View style={orderLook.row}>
          <StarRating rating={review.rating} isDisabled />
          <Text aria-hidden>{review.rating}</Text>
        </View>
        <Text type="smaller" isMuted>
          {DateUtil.withLocalMonth(review.formattedDate)}
        </Text>
        <Text>{review.comment}</Text>
      </View>
      <Button
        type="link"
        title={I18nService.t('common:delete')}
        titleStyle={orderLook.grey}
        onPress={() => onDeletePress(review.id)}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  card: { marginVertical: 7 },
  part: { gap: 6, padding: 16, borderBottomWidth: 1, borderColor: colors.lightGray },
  head: { flexDirection: 'row', gap: 16 },
  words: { flex: 1, gap: 8, justifyContent: 'center' },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
