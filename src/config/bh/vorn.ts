/*
 * Builds the vorn storefront for Bahrain. Both platforms share the pages, and the notice, shipping
 * text, return policy and global messages are set here.
 */
import { globalMessages } from '../shared/globalMessages';
import { freeShippingAbove, serviceMessages } from '../shared/serviceMessages';
import { without } from '../shared/slotOrder';
import { commonPages } from '../shared/slots';
import { vornNotice, vornPages } from '../shared/vornPages';
import { returnPolicy } from '../shared/webPages';
import { bahrain, currencyISO } from './bahrain';

export const vorn = bahrain('vorn', (slots) => {
  // Takes one page from commonPages and leaves the others out.
  const { inhouselandingpage } = commonPages;
  const pages = { inhouselandingpage, ...vornPages(slots), ...slots.offers };
  // The shipping text uses the currency exported by bahrain, so it reads BHD in English.
  return {
    allowedSlots: {
      ios: pages,
      android: { ...pages, wwdLandingPage: without(slots.sale, 'Review-Banner-Card') },
    },
    staticWebURL: vornNotice,
    homeMessages: serviceMessages(freeShippingAbove(200, currencyISO)),
    helpReturnPolicy: returnPolicy('vorn', 'bh', '70002184968'),
    globalMessages: globalMessages(1, 2),
  };
});
