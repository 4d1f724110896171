/*
 * Holds the names of payment methods in both languages and the methods listed for each country. A
 * screen would take the codes of a country in order and look each one up under the shopper's
 * language. The country table is keyed by plain strings, so a country without an entry, such as
 * om, gives undefined.
 */
import type { Language } from './language';

/**
 * These codes are not those of supportedPaymentModes, which has CREDIT_CARD and COD_PAYMENT_MODE.
 */
type PaymentMethod =
  'PAYPAL' | 'CREDIT_DEBIT' | 'COD' | 'VELORAS' | 'SADAD' | 'KNET' | 'APPLE_PAY' | 'GIFT_CARD';

/**
 * A code added to the type must get a label in both languages before this compiles.
 */
export const paymentMethodLabels: Readonly<Record<Language, Readonly<Record<PaymentMethod, string>>>> = {
  en: {
    PAYPAL: 'PayPal',
    CREDIT_DEBIT: 'Credit and Debit cards',
    COD: 'Cash on Delivery',
    VELORAS: 'Veloras',
    SADAD: 'SADAD',
    KNET: 'knet',
    APPLE_PAY: 'Apple Pay',
    GIFT_CARD: 'Gift cards',
  },
  ar: {
    PAYPAL: 'باي بال',
    CREDIT_DEBIT: 'بطاقات الائتمان والخصم',
    COD: 'الدفع عند الاستلام',
    VELORAS: 'نقاط فيلورا',
    SADAD: 'سداد',
    KNET: 'كي نت',
    APPLE_PAY: 'أبل الدفع',
    GIFT_CARD: 'بطاقة هدايا',
  },
};

/** What a country's shoppers can pay with, in the order of the list that the app shows. */
export const paymentMethodsByCountry: Readonly<Record<string, readonly PaymentMethod[]>> = {
  ae: ['PAYPAL', 'CREDIT_DEBIT', 'COD', 'VELORAS'],
  bh: ['PAYPAL', 'CREDIT_DEBIT', 'COD', 'VELORAS'],
  sa: ['PAYPAL', 'CREDIT_DEBIT', 'COD', 'SADAD', 'VELORAS'],
  kw: ['CREDIT_DEBIT', 'COD', 'KNET', 'VELORAS'],
  qa: ['CREDIT_DEBIT', 'COD', 'VELORAS'],
};
