import type { Placement } from '#/features/order/Placement';
import { CardRules } from '#/features/payment/CardRules';
import type { BillingDetails } from '#/features/payment/models/BillingDetails';
import type { CardPaymentInfo } from '#/features/payment/models/CardPaymentInfo';
import { paymentModes as modes } from '#/features/payment/paymentModes';
import { wayToPay } from '#/features/payment/waysToPay';
import { payModeRules } from '../mode/payModeRules';
import type { Entered } from '../mode/usePayMode';

type Obstacle =
  'selectPaymentMode' | 'addNewDebitCard' | 'addNewCreditCard' | 'enterCvv' | 'selectBank' | 'selectWallet';

type Payment =
  | { readonly obstacle: Obstacle; readonly fields?: undefined }
  | { readonly obstacle?: undefined; readonly fields: Partial<Placement> };

interface Choice extends Pick<Entered, 'bank' | 'wallet'> {
  readonly cardId: string;
  readonly cvv: string;
  readonly planRecord: string;
}

/** The fields with which a card pays, saved or just registered. */
export const cardFields = (
  billing: BillingDetails,
  paymentInfoId: string,
  cvvNumber: string,
  plan: string,
) => ({
  paymentInfoId,
  cvvNumber,
  ...(billing.installmentEligibleData?.emiEnabled && { tvgInstallmentInfoData: plan }),
});

/** Only its brand tells how long a card's security code is. */
function isCvvOf({ cardType }: CardPaymentInfo, { length }: string): boolean {
  const { defaultCvvLimit, amexCvvLimit, cvvLimitForCardType } = CardRules;
  return cardType?.code
    ? length === cvvLimitForCardType(cardType.code)
    : length === defaultCvvLimit || length === amexCvvLimit;
}

function bySavedCard(billing: BillingDetails, mode: string, { cardId, cvv, planRecord }: Choice): Payment {
  const card = payModeRules.savedCard(billing, mode, cardId);
  if (card)
    return isCvvOf(card, cvv)
      ? { fields: cardFields(billing, cardId, cvv, planRecord) }
      : { obstacle: 'enterCvv' };
  const hasOthers = payModeRules.savedCards(billing, mode).length > 0 && billing.selectedPaymentInfo !== '';
  if (!hasOthers) return { obstacle: 'selectPaymentMode' };
  return { obstacle: mode === modes.DEBIT_CARD ? 'addNewDebitCard' : 'addNewCreditCard' };
}

/** What the selected way to pay adds to the order, or what the shopper has yet to enter. */
export function paymentOf(billing: BillingDetails, choice: Choice): Payment {
  const mode = billing.selectedPayMode;
  const total = billing.cart?.totalPrice.value ?? 0;
  if (total <= 0) {
    // The discount that leaves nothing due belongs to its card. Nobody is asked for a security code then.
    const card =
      (billing.cart?.cardDiscount.value ?? 0) > 0 && payModeRules.savedCard(billing, mode, choice.cardId);
    return { fields: card ? { paymentInfoId: card.id } : {} };
  }
  if (mode === modes.ZERO_COST && billing.myCreditValue >= total) return { fields: {} };
  switch (wayToPay(mode)?.needs) {
    case 'nothing':
      return { fields: {} };
    case 'card':
      return bySavedCard(billing, mode, choice);
    case 'bank':
      return choice.bank ? { fields: { bankName: choice.bank } } : { obstacle: 'selectBank' };
    case 'wallet':
      return choice.wallet ? { fields: { walletName: choice.wallet } } : { obstacle: 'selectWallet' };
    case 'service':
      return { fields: { walletName: mode } };
    default:
      return { obstacle: 'selectPaymentMode' };
  }
}
