import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '#/components/atoms/Image';
import { Text } from '#/components/atoms/Text';
import { Touchable } from '#/components/atoms/Touchable';
import type { OrderHistoryItem } from '#/features/order/models/OrderHistory';
import { OrderStatusType } from '#/features/order/models/OrderStatusType';
import { displayPrice } from '#/i18n/displayPrice';
import { useTranslation } from '#/i18n/useTranslation';
import { lineLimit } from '#/theme/lineLimit';
import { theme } from '#/theme/theme';
import { StringUtils } from '#/utils/StringUtils';
import { orderLook } from '../orderLook';

const { colors } = theme;

const statusColors: Partial<Record<OrderStatusType, string>> = {
  [OrderStatusType.Cancelled]: colors.tomato,
  [OrderStatusType.CancelledAr]: colors.tomato,
  [OrderStatusType.Returned]: colors.tomato,
  [OrderStatusType.ReturnedAr]: colors.tomato,
  [OrderStatusType.Delivered]: colors.darkSeaFoamGreen,
  [OrderStatusType.DeliveredAr]: colors.darkSeaFoamGreen,
  [OrderStatusType.Completed]: colors.darkSeaFoamGreen,
  [OrderStatusType.CompletedAr]: colors.darkSeaFoamGreen,
  [OrderStatusType.OnValidation]: colors.saffron,
  [OrderStatusType.OnValidationAr]: colors.saffron,
};

interface Props {
  order: OrderHistoryItem;
  currency: string;
  onPress(orderCode: string): void;
}

export const OrderHistoryListItem = memo(function OrderHistoryListItem({ order, currency, onPress }: Props) {
  const { t } = useTranslation('myAccount');
  const { code, getFormattedDate: date, statusType: status } = order;
  const pictures = order.galleryImageUrls.slice(0, 4);
  const size = pictures.length === 1 ? 100 : 50;
  return (
    <Touchable
      accessibilityRole="button"
      activeOpacity={1}
      style={[orderLook.card, styles.card]}
      onPress={() => onPress(code)}
    >
      <View style={styles.pictures}>
        {pictures.map((uri, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two sizes of a product have one picture
          <Image key={place} source={{ uri }} width={size} height={size} resizeMode="cover" />
        ))}
      </View>
      <View style={styles.words}>
        <Text type="regular" textType="medium" numberOfLines={lineLimit(1)} style={styles.title}>
          {`${t('Order')} #${code}`}
        </Text>
        {!!date && <Text isMuted>{t('date') + StringUtils.getLTRUnicodeEmbededText(date)}</Text>}
        {order.total.known !== undefined && (
          <Text isMuted>{t('total') + displayPrice(currency, order.total.known)}</Text>
        )}
        {!!status && (
          <Text isMuted>
            {t('status')}
            <Text
              textType="medium"
              style={{ color: statusColors[order.orderStatusType] ?? colors.butterscotch }}
            >
              {status}
            </Text>
          </Text>
        )}
      </View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 16, marginVertical: 8, padding: 12 },
  pictures: {
    width: 100,
    height: 100,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    borderRadius: 3,
    overflow: 'hidden',
  },
  words: { flex: 1, gap: 2 },
  title: { color: colors.black },
});
