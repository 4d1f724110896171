/*
 * Defines the Qatar record of karvel on top of the later-brand settings.
 */
import { searchApplications } from '../deployment';
import { karvelPages } from '../shared/karvelPages';
import { noticePage } from '../shared/webPages';
import { laterBrand, qatar } from './qatar';

export const karvel = qatar('karvel', (slots) => {
  const pages = karvelPages(slots);
  // The spread is shallow, so algolia has to repeat laterBrand.algolia to keep its minimum price.
  return {
    ...laterBrand,
    algolia: { ...laterBrand.algolia, ...searchApplications.two },
    allowedSlots: { ios: pages, android: pages },
    staticWebURL: noticePage('KV', 'qa'),
  };
});
