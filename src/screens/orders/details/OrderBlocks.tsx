import { StyleSheet, View } from 'react-native';
import { AccountButton } from '#/components/account/AccountButton';
import { Divider } from '#/components/atoms/Divider';
import { Icon } from '#/components/atoms/Icon';
import { Text } from '#/components/atoms/Text';
import { OrderSummaryView } from '#/components/checkout/OrderSummaryView';
import { OrderTotalView } from '#/components/checkout/OrderTotalView';
import type { OrderDetails } from '#/features/order/models/OrderDetails';
import type { Locale } from '#/i18n/Locale';
import { useTranslation } from '#/i18n/useTranslation';
import { NavigationUtils } from '#/links/NavigationUtils';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { theme } from '#/theme/theme';
import { orderLook } from '../orderLook';
import { ConsignmentsBlock } from './consignments/ConsignmentsBlock';
import { ConsignmentUtils } from './consignments/ConsignmentUtils';
import { Destination } from './Destination';
import { ProductsBlock } from './items/ProductsBlock';
import { ReturnReceived } from './items/ReturnReceived';
import { useCancelReturn } from './items/useCancelReturn';
import { OrderDetailsHeaderTile } from './OrderDetailsHeaderTile';
import type { OrderFacts } from './OrderFacts';
import { PaymentBlock } from './payment/PaymentBlock';
import { RefundBlock } from './payment/RefundBlock';
import { YourContactDetailsTile } from './YourContactDetailsTile';

interface Props {
  order: OrderDetails;
  locale: Locale;
  /** While the code of a cash order is on its way. */
  onCodeLoading(isLoading: boolean): void;
  toTop(): void;
}

/** An order from top to bottom, of goods or of e-gift cards. */
export function OrderBlocks({ order, locale, onCodeLoading, toTop }: Props) {
  const flow = useCancelReturn(order, toTop);
  const { orderSubTotalSummary: rows, totalPrice, subTotal, isCartTypeGiftCard } = order;
  const facts = { order, locale };
  return (
    <>
      {flow.isReturnReceived ? (
        <ReturnReceived />
      ) : (
        <OrderDetailsHeaderTile order={order} currency={locale.getCurrencySymbol()} />
      )}
      <Divider />
      {isCartTypeGiftCard ? (
        <YourContactDetailsTile {...facts} />
      ) : (
        <Destination {...facts} onCodeLoading={onCodeLoading} />
      )}
      <PaymentBlock {...facts} />
      {!isCartTypeGiftCard && <ConsignmentsBlock order={order} />}
      {order.hasEntries && <ProductsBlock {...facts} flow={flow} />}
      {isCartTypeGiftCard ? (
        <OrderTotalView total={totalPrice.value} subtotal={String(subTotal.value)} />
      ) : (
        <OrderSummaryView summaryData={rows} total={totalPrice} totalContainerStyle={styles.total} />
      )}
      <Divider />
      <RefundBlock {...facts} />
      {!isCartTypeGiftCard && order.hasLoyaltyPoints && order.isLoyaltyLinkedToUser && <Points {...facts} />}
    </>
  );
}

function Points({ order, locale: { isRegionGCC } }: OrderFacts) {
  const { t } = useTranslation('myAccount');
  const navigation = useAppNavigation();
  const points = order.loyaltyPointsEarned;
  const isUndone = order.isCancelled || ConsignmentUtils.takenBack(order.progressStatus);
  return (
    <View style={orderLook.block}>
      {points > 0 && !isUndone && (
        <View style={orderLook.row}>
          <Icon name={isRegionGCC ? 'velora' : 'torvane-reward'} color={theme.colors.primaryColor} />
          <Text style={orderLook.fill}>
            {t(isRegionGCC ? 'yourOrderWillEarnYouVeloraPoints' : 'yourOrderWillEarnYouTorvaneRewardPoints', {
              points,
            })}
          </Text>
        </View>
      )}
      <AccountButton
        type="ghost"
        title={t(isRegionGCC ? 'checkVeloraAccountNow' : 'checkTorvaneRewardsAccountNow')}
        onPress={() => NavigationUtils.navigateToLoyalty(navigation)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ total: { marginBottom: 0 } });
