/*
 * Builds the karvel storefront for the Emirates from one page set for both platforms.
 */
import { karvelPages } from '../shared/karvelPages';
import { uae } from './uae';

export const karvel = uae('karvel', 'KV', '70002186000', (slots) => {
  const pages = karvelPages(slots);
  return { allowedSlots: { ios: pages, android: pages } };
});
