import { I18nService } from '#/i18n/I18nService';

const { t } = I18nService;

function speedOf(isNextDay: boolean, isSameDay: boolean) {
  if (isNextDay) return 'NextDay';
  return isSameDay ? 'SameDay' : 'Generic';
}

/** When an order arrives, in words that follow its speed. */
export const OrderDeliveryMessage = {
  deliveryMessageSuffixFor(
    estimate: string,
    isNextDay: boolean,
    isSameDay: boolean,
    fallback: string,
  ): string {
    if (isNextDay !== isSameDay) return t(isNextDay ? 'checkOut:nextBusinessDay' : 'checkOut:today');
    return estimate ? t('checkOut:genericBusinessDays', { estimate }) : fallback;
  },

  codDeliveryMessageBeforeAfterOtpVerificationFor: (
    isNextDay: boolean,
    isSameDay: boolean,
    isBefore: boolean,
  ): string =>
    t(
      `checkOut:cod${speedOf(isNextDay, isSameDay)}DeliveryInfoMessage${isBefore ? 'Before' : 'After'}Confirmation`,
    ),
};
