/*
 * Builds the karvel storefront for Bahrain, with one page set for both platforms and an iOS
 * payment list without APPLE_PAY.
 */
import { karvelPages } from '../shared/karvelPages';
import { noticePage } from '../shared/webPages';
import { bahrain } from './bahrain';

export const karvel = bahrain('karvel', (slots) => {
  const pages = karvelPages(slots, 'HTML-strip');
  return {
    allowedSlots: { ios: pages, android: pages },
    supportedPaymentModes: { ios: ['PAYPAL', 'CREDIT_CARD', 'COD_PAYMENT_MODE', 'BENEFIT'] },
    staticWebURL: noticePage('KV', 'bh'),
  };
});
