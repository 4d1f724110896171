/*
 * Defines the Oman record of vorn from the brand's shared pages, less three kinds of slot.
 */
import { freeShippingAbove, serviceMessages } from '../shared/serviceMessages';
import { without } from '../shared/slotOrder';
import { commonPages } from '../shared/slots';
import { vornNotice, vornPages } from '../shared/vornPages';
import { returnPolicy } from '../shared/webPages';
import { currencyISO, oman } from './oman';

export const vorn = oman('vorn', (slots) => {
  const { inhouselandingpage } = commonPages;
  // Taking noSearchResultPage out by name keeps it from reaching the record through departments.
  const { noSearchResultPage, categorySlotSuffix, ...departments } = vornPages(
    slots,
    'HTML-strip',
    'Review-Banner-Card',
    'Buy-It-Again-Rail',
  );
  // The first ten items of the suffix value are cut off, and nothing would remain of one with ten
  // or fewer. Only Android then gets the sale list as its landing page.
  const pages = {
    inhouselandingpage,
    ...departments,
    categorySlotSuffix: categorySlotSuffix.slice(10),
    ...slots.offers,
  };
  return {
    allowedSlots: {
      ios: pages,
      android: { ...pages, wwdLandingPage: without(slots.sale, 'Review-Banner-Card', 'Buy-It-Again-Rail') },
    },
    staticWebURL: vornNotice,
    homeMessages: serviceMessages(freeShippingAbove(200, currencyISO)),
    helpReturnPolicy: returnPolicy('vorn', 'om', '70002220931#'),
    badgeColorMapReStructured: { default: { bgColor: '#40C567' } },
  };
});
