/** The backend's codes for the ways to pay. */
export const paymentModes = {
  COD: 'COD_PAYMENT_MODE',
  PAYPAL: 'PAYPAL',
  CREDIT_CARD: 'CREDIT_CARD',
  DEBIT_CARD: 'DEBIT_CARD',
  NET_BANKING: 'NET_BANKING',
  WALLET: 'WALLET',
  SADAD: 'SADAD',
  EMI: 'EMI',
  APPLEPAY: 'APPLE_PAY',
  KNET: 'KNET',
  LOYALTY_ZERO: 'ZERO_COST_LOYALTY',
  ZERO_COST: 'ZERO_COST',
  VELORA: 'LOYALTY',
  TORVANE_REWARDS: 'LOYALTY',
  MY_CREDIT: 'MY_CREDIT',
  VOUCHER: 'VOUCHER',
  TABBY_INSTALLMENT: 'TABBY_INSTALLMENTS',
  TABBY: 'TABBY_PAYLATER',
  BENEFIT: 'BENEFIT',
} as const;

export const isCardMode = (code: string): boolean =>
  code === paymentModes.CREDIT_CARD || code === paymentModes.DEBIT_CARD;

/** Nothing is paid by phone: the press itself places the order. */
export const isPaidAtDoor = (code: string): boolean => code === paymentModes.COD;

export const isTabbyMode = (code: string): boolean =>
  code === paymentModes.TABBY || code === paymentModes.TABBY_INSTALLMENT;
