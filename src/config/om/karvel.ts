/*
 * Defines the Oman record of karvel, with one set of pages for both platforms.
 */
import { karvelPages } from '../shared/karvelPages';
import { noticePage } from '../shared/webPages';
import { oman } from './oman';

export const karvel = oman('karvel', (slots) => {
  const pages = karvelPages(slots);
  return { allowedSlots: { ios: pages, android: pages }, staticWebURL: noticePage('KV', 'om') };
});
