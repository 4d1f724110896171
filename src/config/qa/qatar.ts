/*
 * Holds what the Qatar brands have in common; a brand that differs states its own value in its
 * builder.
 */
import { globalMessages } from '../shared/globalMessages';
import { freeShippingAbove, serviceMessages } from '../shared/serviceMessages';
import { storefrontsOf } from '../shared/storefrontsOf';

const modes = ['CREDIT_CARD', 'COD_PAYMENT_MODE'];
/**
 * Used both as the record's currency and in the free shipping message, so the two agree.
 */
const currencyISO = { en: 'QAR', ar: 'ر.ق' };

/**
 * The minimum price is left undefined and instalments are off, which are the two settings that
 * laterBrand states differently.
 */
export const qatar = storefrontsOf('qa', () => ({
  algolia: { minimumPrice: undefined },
  currencyISO,
  isEmiFeatureEnabled: false,
  supportedPaymentModes: { ios: modes, android: modes },
  staticWebURL: { 'staticWebContent-1': { en: '', ar: '' } },
  homeMessages: serviceMessages(freeShippingAbove(200, currencyISO)),
  globalMessages: globalMessages(1, 2),
  // The second line of an address is a number there.
  addressTitle: { addressLine2Title: { en: 'Street number*', ar: 'رقم الشارع*' } },
  addressPlaceHolder: { addressLine2PlaceHolder: { en: 'e.g 840', ar: 'مثال: 840' } },
}));

/** The two later brands take bank instalments. */
export const laterBrand = {
  algolia: { minimumPrice: 1 },
  isEmiFeatureEnabled: true,
};
