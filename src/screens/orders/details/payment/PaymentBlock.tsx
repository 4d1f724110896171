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
  if (!order.hasPaymentMode) return null;
  return (
    <View style={orderLook.block}>
      <BlockHeading text={t('paymentDetails')} />
      <PaymentModeTile {...paymentDisplay(order)} />
      {order.loyaltyPointsRedeemed > 0 && (
        <PaymentModeTile
          title={t(isRegionGCC ? 'veloraRewards' : 'torvaneRewards')}
          icon={isRegionGCC ? Images.veloraIcon : Images.torvaneRewardsIcon}
          subtitle={`${t('pointsSpent')} ${order.loyaltyPointsRedeemed}`}
        />
      )}
    </View>
  );
}
