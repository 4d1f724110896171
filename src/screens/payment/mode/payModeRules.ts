import type { Cart } from '#/features/cart/models/Cart';
import type { BillingDetails } from '#/features/payment/models/BillingDetails';
import type { CardPaymentInfo } from '#/features/payment/models/CardPaymentInfo';
import { isTabbyMode, paymentModes } from '#/features/payment/paymentModes';
import { wayToPay } from '#/features/payment/waysToPay';

export interface Support {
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
        wayToPay(code) &&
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

  /** Whether the shopper has yet to choose: the backend may have selected a way that is not on offer here. */
  isChoiceDue(billing: BillingDetails, support: Support, usesCredit: boolean): boolean {
    const { cart, selectedPayMode: mode } = billing;
    // What credit pays has no tile.
    if (mode === paymentModes.ZERO_COST || !cart || payModeRules.isNothingToPay(cart, usesCredit))
      return false;
    const offered = payModeRules.offered(billing, support);
    return offered.length > 0 && !offered.some(({ code }) => code === mode);
  },
};
