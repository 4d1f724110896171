import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/atoms/Text';
import type { OrderDetails } from '#/features/order/models/OrderDetails';
import { I18nService } from '#/i18n/I18nService';
import { useTranslation } from '#/i18n/useTranslation';
import { orderLook } from '../orderLook';

export function OrderDetailsHeaderTile({ order, currency }: { order: OrderDetails; currency: string }) {
  const { t } = useTranslation('myAccount');
  const date = order.displayDate.replace(
    /[a-z]+/i,
    (month) => I18nService.find(`common:month${month}`) ?? month,
  );
  return (
    <View style={styles.tile}>
      <Text type="large" textType="bold" numberOfLines={1} role="heading">
        {`${t('common:order')} # ${order.code}`}
      </Text>
      {!!date && (
        <Text style={orderLook.grey}>
          {t('orderDate')}
          <Text>{date}</Text>
        </Text>
      )}
      <Text style={orderLook.grey}>
        {t('orderTotal')}
        <Text>{t('common:displayPrice', { currency, value: order.totalPrice.value })}</Text>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ tile: { gap: 4 } });
