import { invalid, Refusal } from '../refusal';

/** What the payment step has settled on a cart. */
export interface Payment {
  mode: string;
  /** The first six digits of the card that is chosen or being typed. */
  bin?: number;
  cardId?: string;
  /** The instalment plan, as the app named it. */
  plan?: Readonly<Record<string, unknown>>;
  usesCredit: boolean;
}

export const cash = 'COD_PAYMENT_MODE';
/** Stands in for every mode while nothing is left to pay. */
export const nothingToPay = 'ZERO_COST';

export const isCardMode = (mode = ''): boolean => mode === 'CREDIT_CARD' || mode === 'DEBIT_CARD';

/** In dirhams. */
export const cashFee = 10;

/** The bank whose cards get a discount and may pay in instalments. */
export const partnerCard = { bin: 411111, percent: 10 };

export function paymentOf({ payment }: { readonly payment?: Payment }): Payment {
  if (!payment) throw new Refusal(400, 'CheckoutError', 'cart.generic.checkout.global.error');
  return payment;
}

/** Some fields hold a record as Base64 of its JSON, with or without the padding. */
export function recordIn(field: string | undefined): Record<string, unknown> | undefined {
  try {
    return field ? JSON.parse(Buffer.from(field, 'base64').toString()) : undefined;
  } catch {
    throw invalid('record', 'An encoded record cannot be read');
  }
}
