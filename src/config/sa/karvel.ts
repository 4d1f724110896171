/*
 * Builds the Saudi settings for karvel, where iOS and Android hold the very same pages object, so
 * neither can differ alone.
 */
import { searchApplications } from '../deployment';
import { karvelPages } from '../shared/karvelPages';
import { noticePage } from '../shared/webPages';
import { saudi } from './saudi';

export const karvel = saudi('karvel', (slots) => {
  const pages = karvelPages(slots);
  return {
    algolia: searchApplications.two,
    allowedSlots: { ios: pages, android: pages },
    staticWebURL: noticePage('KV', 'sa'),
  };
});
