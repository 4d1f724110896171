import { searchApplications } from '../deployment';
import { freeShippingAbove, serviceMessages } from '../shared/serviceMessages';
import { without } from '../shared/slotOrder';
import { commonPages } from '../shared/slots';
import { vornPages } from '../shared/vornPages';
import { noticePage, returnPolicy } from '../shared/webPages';
import { currencyISO, egypt } from './egypt';

export const vorn = egypt('vorn', (slots) => {
  const { inhouselandingpage } = commonPages;
  const pages = {
    inhouselandingpage,
    ...vornPages(slots, 'HTML-strip', 'Buy-It-Again-Rail'),
    ...slots.offers,
  };
  return {
    algolia: searchApplications.one,
    allowedSlots: {
      ios: pages,
      android: { ...pages, wwdLandingPage: without(slots.sale, 'Review-Banner-Card', 'Buy-It-Again-Rail') },
    },
    staticWebURL: noticePage('TM', 'eg'),
    homeMessages: serviceMessages(freeShippingAbove(200, currencyISO)),
    helpReturnPolicy: returnPolicy('vorn', 'eg', '70002205789'),
  };
});
