import { View } from 'react-native';
import { PaymentModeTile } from '#/components/payment/PaymentModeTile';
import { useTranslation } from '#/i18n/useTranslation';
import { Images } from '#/theme/Images';
import { orderLook } from '../../orderLook';
import { BlockHeading } from '../BlockHeading';
import type { OrderFacts } from '../OrderFacts';
import { paymentDisplay } from './paymentDisplay';

export function PaymentBlock({ order, locale: { isRegionGCC } }: OrderFacts) {
  const { t } = useTranslation('myAccount');
  const display = paymentDisplay(order);
  const hasPoints = order.loyaltyPointsRedeemed > 0;
  if (!order.hasPaymentMode || !(display.title || hasPoints)) return null;
  return (
    <View style={orderLook.block}>
      <BlockHeading text={t('paymentDetails')} />
      {!!display.title && <PaymentModeTile {...display} />}
      {hasPoints && (
        <PaymentModeTile
          title={t(isRegionGCC ? 'veloraRewards' : 'torvaneRewards')}
          icon={isRegionGCC ? Images.veloraIcon : Images.torvaneRewardsIcon}
          subtitle={`${t('pointsSpent')} ${order.loyaltyPointsRedeemed}`}
        />
      )}
    </View>
  );
}
