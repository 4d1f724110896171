/*
 * Builds the Saudi settings for tamsik. iOS takes the shared women and men pages as they are,
 * while Android moves a card within the women page and adds short lists for boys and girls.
 */
import { favouritesApplication } from '../deployment';
import { iosHome, withNotice } from '../shared/home';
import { tagged } from '../shared/searchTags';
import { freeShippingAbove, serviceMessages } from '../shared/serviceMessages';
import { without } from '../shared/slotOrder';
import { commonPages } from '../shared/slots';
import { noticePage, returnPolicy } from '../shared/webPages';
import { saudi } from './saudi';

export const tamsik = saudi('tamsik', (slots) => {
  const pages = { ...commonPages, ...slots.departments('women', 'men') };
  // Taking the card out first lets Android put it back at index 7 without listing it twice. With
  // nine other slots, slice(0, 7) gives the first seven, the card becomes the eighth entry and the
  // last two follow. With seven or fewer, the card ends up last.
  const women = without(slots.department('women'), 'Review-Banner-Card');
  return {
    algolia: { ...favouritesApplication, tagFilter: tagged('tamsik', 'brasko') },
    allowedSlots: {
      ios: { ...pages, homepage: slots.home(iosHome('Tamsik', 'tamsik', withNotice)) },
      android: {
        ...pages,
        homepage: slots.home(
          `Banner HTML-strip ${withNotice} TVGCarouselTextComponent A B C Review-Banner-Card D E TVGStrandsComponent TVGWebPageComponent`,
        ),
        womenDepartmentSlotList: [...women.slice(0, 7), 'Review-Banner-Card', ...women.slice(7)],
        ...slots.shortDepartments(['boys', 'girls']),
      },
    },
    staticWebURL: noticePage('TM', 'sa'),
    homeMessages: serviceMessages(freeShippingAbove(100, { en: 'SAR', ar: 'ريال' })),
    helpReturnPolicy: returnPolicy('tamsik', 'sa', '70002186587'),
  };
});
