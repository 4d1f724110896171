/*
 * Holds what the Emirates storefronts have in common and offers uae, the function the brand files
 * call. The country defaults go to storefrontsOf once; uae then adds the addresses built from
 * brand, page code and policy number. The result of the brand's own callback is spread last, so a
 * top-level key it returns replaces the whole value set in uae.
 */
import type { Brand } from '../brands';
import { paymentImages } from '../deployment';
import type { StorefrontConfig } from '../StorefrontConfig';
import { byLanguage } from '../shared/byLanguage';
import { globalMessages } from '../shared/globalMessages';
import { freeShippingAbove, serviceMessages } from '../shared/serviceMessages';
import type { Slots } from '../shared/slots';
import { storefrontsOf } from '../shared/storefrontsOf';
import { noticePage, returnPolicy } from '../shared/webPages';

/**
 * The full Android list; iOS puts APPLE_PAY in front of the same five.
 */
const modes = ['PAYPAL', 'CREDIT_CARD', 'COD_PAYMENT_MODE', 'TABBY_PAYLATER', 'TABBY_INSTALLMENTS'];
/**
 * Used both as the currency setting and in the free-shipping text, so the two cannot drift apart.
 */
const currencyISO = { en: 'AED', ar: 'درهم' };

/**
 * Passed as a function, not as a finished object. In the logo addresses below, code 'BR' and
 * language 'en' give a path ending in /iOS/AE/BR/en/group_2.png, while 'ar' ends in .jpg.
 */
const storefront = storefrontsOf('ae', () => ({
  currencyISO,
  supportedPaymentModes: { ios: ['APPLE_PAY', ...modes], android: modes },
  homeMessages: serviceMessages(freeShippingAbove(200, currencyISO)),
  globalMessages: globalMessages(1, 2),
  firstDigitOfPhoneNumber: ['5'],
  localizationString: {
    myAccount: {
      nearbyPlace: { en: 'Makani No.', ar: 'رقم مكاني' },
      nearbyPlacePlaceholder: { en: 'e.g 3005123456', ar: 'مثال، 3005123456' },
      addessIdPlaceText: { en: 'Makani No: {{value}}', ar: 'رقم مكاني: {{value}}' },
    },
  },
  isTabbyInstallmentEnabled: true,
  isCharityDonationEnabled: true,
  isVatTerritoryEnabled: true,
}));

/** `code` is the brand's two letters in picture and page names, `policy` the help-centre folder of its return policy. */
export const uae = (brand: Brand, code: string, policy: string, own: (slots: Slots) => StorefrontConfig) =>
  storefront(brand, (slots) => ({
    staticWebURL: noticePage(code, 'ae'),
    helpReturnPolicy: returnPolicy(brand, 'ae', policy),
    pdpPaymentLogoModule: {
      ios: byLanguage((l) => `${paymentImages}/iOS/AE/${code}/${l}/group_2.${l === 'en' ? 'png' : 'jpg'}`),
      android: byLanguage(
        (l) => `${paymentImages}/Andoid/AE/${code}/${l}/group_3.${l === 'en' ? 'png' : 'jpg'}`,
      ),
      shouldLoadPaymentLogosCDNImage: true,
    },
    ...own(slots),
  }));
