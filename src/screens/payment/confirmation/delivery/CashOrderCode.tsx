import { useState } from 'react';
import { Text } from '#/components/atoms/Text';
import { PhoneNumberUtils } from '#/components/forms/PhoneNumberUtils';
import { ConfirmMobileNumberView } from '#/components/mobileNumber/ConfirmMobileNumberView';
import { MobileNumberViewMode } from '#/components/mobileNumber/MobileNumberViewMode';
import type { Order } from '#/features/order/models/Order';
import type { Locale } from '#/i18n/Locale';
import type { deliveryPromise } from './deliveryPromise';
import { OrderDeliveryMessage } from './OrderDeliveryMessage';

interface Props {
  order: Order;
  locale: Locale;
  promise: ReturnType<typeof deliveryPromise>;
  onLoading(isLoading: boolean): void;
  onSubmit(): void;
}

/** A cash order is confirmed by the code that was sent with it. */
export function CashOrderCode({ order, locale, promise, onLoading, onSubmit }: Props) {
  const [isCodOrderVerified, setVerified] = useState(false);
  const message = OrderDeliveryMessage.codDeliveryMessageBeforeAfterOtpVerificationFor(
    order.isNextDay,
    order.samedayDeliveryOrder,
    !isCodOrderVerified,
  );
  if (isCodOrderVerified) return <Text>{message}</Text>;
  return (
    <ConfirmMobileNumberView
      viewMode={MobileNumberViewMode.VERIFY_MOBILE}
      isViewPartOfDetail
      isRenderOTPResponseView
      orderId={order.code}
      locale={locale}
      mobileNumber={PhoneNumberUtils.removeIsdCodeFrom(order.deliveryAddress.phoneNumber, locale.isdCode)}
      otpDeliveryConfirmationInfo={message}
      // Once confirmed, it stands there alone.
      deliveryEstimateMessage={promise.message && promise.cashLine}
      isMixed={promise.isMixed}
      deliveryEstimateInfo={promise.cashLine}
      isDisplayDeliveryEstimateMsg={promise.showsCashLine}
      onLoading={onLoading}
      dismissScreen={() => setVerified(true)}
      onSubmitOTPClick={onSubmit}
    />
  );
}
