/*
 * Defines the Kuwait record of karvel, with one set of pages for both platforms.
 */
import { karvelPages } from '../shared/karvelPages';
import { noticePage } from '../shared/webPages';
import { kuwait } from './kuwait';

export const karvel = kuwait('karvel', (slots) => {
  const pages = karvelPages(slots);
  // The iOS list is Kuwait's four payment modes in their usual order with APPLE_PAY in front.
  return {
    allowedSlots: { ios: pages, android: pages },
    supportedPaymentModes: { ios: ['APPLE_PAY', 'PAYPAL', 'CREDIT_CARD', 'COD_PAYMENT_MODE', 'KNET'] },
    staticWebURL: noticePage('KV', 'kw'),
  };
});
