/*
 * Holds what the Kuwait brands have in common and turns it into a builder that each brand file
 * calls with its name and its own part of the record.
 */
import { globalMessages } from '../shared/globalMessages';
import { storefrontsOf } from '../shared/storefrontsOf';

const modes = ['PAYPAL', 'CREDIT_CARD', 'COD_PAYMENT_MODE', 'KNET'];

export const kuwait = storefrontsOf('kw', () => ({
  algolia: { minimumPrice: 0.01 },
  currencyISO: { en: 'KWD', ar: 'د٠ك٠' }, // Arabic-Indic zeros, not full stops
  supportedPaymentModes: { ios: modes, android: modes },
  globalMessages: globalMessages(2, 3),
}));

/**
 * The const assertion makes this a tuple of fixed length, so it can be spread into the arguments
 * of serviceMessages.
 */
export const freeShippingAboveNine = [
  { en: '<b>Free shipping </b>- on orders above KWD 9', ar: '<b>شحن مجّاني</b>- عند الشراء بأكثر من 9 دينار' },
  '<b>استلمها من المتجر</b> - اشترِ أونلاين واستلم من المتجر',
] as const;
