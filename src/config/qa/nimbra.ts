/*
 * Defines the Qatar record of nimbra, whose search filter also takes in brasko.
 */
import { androidHome, iosHome } from '../shared/home';
import { androidBabyPages, babyDepartments, babyPages } from '../shared/nimbraPages';
import { tagged } from '../shared/searchTags';
import { without } from '../shared/slotOrder';
import { commonPages } from '../shared/slots';
import { qatar } from './qatar';

export const nimbra = qatar('nimbra', (slots) => {
  const { inhouselandingpage, categorySlotSuffix } = commonPages;
  // Two common pages are picked by name instead of spreading the whole set.
  const pages = {
    inhouselandingpage,
    categorySlotSuffix,
    ...slots.departments(...babyDepartments),
    ...slots.offers,
  };
  // Girls' and boys' clothing on iOS are both built from the slots of 'clothing', under two keys.
  // Android takes the usual home page and removes the HTML strip afterwards, and its baby pages
  // follow the short departments so that they win where a key is repeated.
  return {
    algolia: { tagFilter: tagged('nimbra', 'brasko') },
    allowedSlots: {
      ios: {
        ...pages,
        homepage: slots.home(iosHome('Nimbra', 'nimbra')),
        ...slots.shortDepartments(babyPages, true),
        girlsclothingDepartmentSlotList: slots.shortDepartment('clothing', true),
        boysclothingDepartmentSlotList: slots.shortDepartment('clothing', true),
        cmsOffersPageParagraph: ['nimbraqa-CmsParagraphSlot-OffersPage'],
      },
      android: {
        ...pages,
        homepage: without(slots.home(androidHome()), 'HTML-strip'),
        ...slots.shortDepartments(babyPages),
        ...androidBabyPages(slots),
        wwdLandingPage: without(slots.sale, 'Buy-It-Again-Rail'),
      },
    },
  };
});
