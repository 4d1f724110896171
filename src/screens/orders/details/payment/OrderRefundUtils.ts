import type { RefundData } from '#/features/order/models/RefundData';
import { wayToPay } from '#/features/payment/waysToPay';
import { displayPrice } from '#/i18n/displayPrice';
import { I18nService } from '#/i18n/I18nService';
import type { Price } from '#/models/Price';

const { t } = I18nService;

function linesOf(refund: RefundData, isGcc: boolean, money: (price: Price) => { value: string }): string[] {
  const parts = (
    [
      ['voucherRefund', refund.refundVoucherAmount],
      ['asAConceptVoucher', refund.voucherDetails.at(0)?.value],
      ['nonRefundableVoucher', refund.notRefundedVoucherAmount],
      ['codNonRefundAmount', refund.codNonRefundAmount],
      ['chargedDelivery', refund.chargedDelivery],
      ['nonRefundableGiftVoucher', refund.giftVoucherDeduction],
      ['toMyCredit', refund.myCreditAmount],
      ['cashAmount', refund.cashRefundAmount],
      ['veloraDeduction', refund.totalLoyaltyReversalAmount],
    ] as const
  ).flatMap(([key, price]) => {
    if (!price || (price.value === 0 && key !== 'asAConceptVoucher')) return [];
    const line = t(`myAccount:${key}`, money(price));
    return key === 'veloraDeduction' ? `${line} ${t('common:veloraBalanceInsufficientMessage')}` : line;
  });
  if (refund.pgRefundAmount.value <= 0) return parts;

  const way = wayToPay(refund.pgRefundMode);
  if (!way?.refund) return [];
  // The Gulf does not tell cards by their kind.
  const destination = isGcc && way.needs === 'card' ? 'toYourCard' : way.refund;
  return [t(`myAccount:${destination}`, money(refund.pgRefundAmount)), ...parts];
}

export const OrderRefundUtils = {
  /** The whole refund, and line by line where it goes and what is kept back. */
  subtitleFormattedValueFor(refund: RefundData | undefined, isGcc: boolean, currency: string) {
    if (!refund) return { subtitle: '', amount: '' };
    const money = ({ value }: Price) => ({ value: displayPrice(currency, value) });
    return {
      subtitle: linesOf(refund, isGcc, money).join('\n'),
      amount: money(refund.totalRefundAmount).value,
    };
  },
};
