import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/atoms/Text';
import type { OrderDetails } from '#/features/order/models/OrderDetails';
import { DateUtil } from '#/i18n/DateUtil';
import { displayPrice } from '#/i18n/displayPrice';
import { useTranslation } from '#/i18n/useTranslation';

export function OrderDetailsHeaderTile({ order, currency }: { order: OrderDetails; currency: string }) {
  const { t } = useTranslation('myAccount');
  const date = DateUtil.withLocalMonth(order.displayDate);
  return (
    <View style={styles.tile}>
      <Text type="large" textType="bold" numberOfLines={1} role="heading">
        {`${t('common:order')} # ${order.code}`}
      </Text>
      {!!date && (
        <Text isMuted>
          {t('orderDate')}
          <Text>{date}</Text>
        </Text>
      )}
      {order.totalPrice.known !== undefined && (
        <Text isMuted>
          {t('orderTotal')}
          <Text>{displayPrice(currency, order.totalPrice.known)}</Text>
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ tile: { gap: 4 } });
