/*
 * Builds the Qatar QA settings for vorn on top of the laterBrand defaults, with Android differing
 * from iOS in one page.
 */
import { searchApplications } from '../deployment';
import { without } from '../shared/slotOrder';
import { commonPages } from '../shared/slots';
import { vornPages } from '../shared/vornPages';
import { noticePage, returnPolicy } from '../shared/webPages';
import { laterBrand, qatar } from './qatar';

export const vorn = qatar('vorn', (slots) => {
  const { inhouselandingpage } = commonPages;
  const pages = { inhouselandingpage, ...vornPages(slots), ...slots.offers };
  // Spreading is shallow, so algolia is rebuilt from laterBrand.algolia first; giving
  // searchApplications.two alone would drop the default keys it does not repeat.
  return {
    ...laterBrand,
    algolia: { ...laterBrand.algolia, ...searchApplications.two },
    allowedSlots: {
      ios: pages,
      android: { ...pages, wwdLandingPage: without(slots.sale, 'Review-Banner-Card') },
    },
    staticWebURL: noticePage('TM', 'qa'),
    helpReturnPolicy: returnPolicy('vorn', 'qa', '70002210731'),
  };
});
