import { useMemo } from 'react';
import { View } from 'react-native';
import { Divider } from '#/components/atoms/Divider';
import { OrderSummaryView } from '#/components/checkout/OrderSummaryView';
import { PromoCode } from '#/components/checkout/PromoCode';
import { useDeliveryMessage } from '#/components/checkout/useDeliveryMessage';
import { OrderEntriesByConceptList } from '#/components/order/OrderEntriesByConceptList';
import { useTranslation } from '#/i18n/useTranslation';
import { CharityDonationCard } from '../donation/CharityDonationCard';
import { GiftCardApplyView } from '../giftCard/GiftCardApplyView';
import { paymentEvents } from '../paymentEvents';
import type { ContentProps } from './ContentProps';
import { DeliveryBlock } from './DeliveryBlock';
import { PaymentModeSection } from './PaymentModeSection';

/** The payment step of an order of goods. */
export function OrderContent(props: ContentProps) {
  const { payment, billing, cart } = props;
  const { params, locale, donation } = payment;
  const { t } = useTranslation('checkOut');
  const entries = useMemo(() => cart.entriesByConcept, [cart]);
  const deliveryMessage = useDeliveryMessage(billing.deliveryEstimateMessage, params.isClickCollect);
  return (
    <>
      <DeliveryBlock {...props} />
      <PaymentModeSection {...props} />
      {donation.partner && (
        <CharityDonationCard
          charityDetails={donation.partner}
          currencyCode={locale.getCurrencySymbol()}
          amount={donation.amount}
          onToggle={donation.toggle}
        />
      )}
      <OrderEntriesByConceptList
        entries={entries}
        title={t('myAccount:yourOrderSummary')}
        isReschedule={params.isReschedule}
        rescheduleTitle={t('rescheduleTitleMessagePayment')}
        rescheduleDetail={t('rescheduleDetailMessagePayment')}
        isSelfAssembly={params.isSelfAssembly}
        selfAssemblyMessage={t('selfAssemblyMessage')}
      />
      <View>
        <PromoCode
          cart={cart}
          voucherCode={cart.appliedVoucherCodes}
          isVisible={cart.isVoucherCardVisible}
          fromPage="payment"
          onUseItHere={() => payment.track(paymentEvents.promoCodeOpened())}
        />
        {cart.isVoucherCardVisible && cart.appliedVoucherCodes.length === 0 && <Divider />}
        <GiftCardApplyView
          isVisible={billing.isAmountAvailableForGiftCardRedemption}
          applied={cart.appliedGiftCards?.giftCards}
          locale={locale}
          flow={payment.giftCards}
        />
      </View>
      <OrderSummaryView
        summaryData={billing.orderSubTotalSummaryCheckout(deliveryMessage)}
        total={cart.totalPrice}
        points={payment.points}
        deliveryMode={cart.deliveryMode?.code}
        totalDescriptionText={payment.choice.totalDescription}
        totalContainerStyle={{ marginBottom: 0 }}
      />
    </>
  );
}
