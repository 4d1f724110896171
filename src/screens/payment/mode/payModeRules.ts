import type { Cart } from '#/features/cart/models/Cart';
import type { BillingDetails } from '#/features/payment/models/BillingDetails';
import type { CardPaymentInfo } from '#/features/payment/models/CardPaymentInfo';
import { isTabbyMode, paymentModes } from '#/features/payment/paymentModes';

interface Support {
  /** The codes that this storefront takes on this phone. */
  readonly supported: readonly string[];
  readonly hasTabby: boolean;
  readonly hasApplePay: boolean;
}

export const payModeRules = {
  offered: (billing: BillingDetails, { supported, hasTabby, hasApplePay }: Support) =>
    billing.availablePaymentModes.filter(
      ({ code }) =>
        supported.includes(code) &&
        (hasTabby || !isTabbyMode(code)) &&
        (hasApplePay || code !== paymentModes.APPLEPAY),
    ),

  savedCards(billing: BillingDetails, mode: string): readonly CardPaymentInfo[] {
    if (mode === paymentModes.CREDIT_CARD) return billing.creditCardPaymentInfos;
    return mode === paymentModes.DEBIT_CARD ? billing.debitCardPaymentInfos : [];
  },
  savedCard: (billing: BillingDetails, mode: string, cardId: string) =>
    payModeRules.savedCards(billing, mode).find(({ id }) => id === cardId),
  hasSavedCards: ({
    creditCardPaymentInfos: credit,
    debitCardPaymentInfos: debit,
  }: BillingDetails): boolean => credit.length + debit.length > 0,

  isNothingToPay: ({ totalPrice, totalPriceWithTax }: Cart, usesCredit: boolean): boolean =>
    totalPrice.value <= 0 || (usesCredit && totalPriceWithTax.known === 0),
};
