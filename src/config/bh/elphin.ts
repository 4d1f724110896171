/*
 * Builds the elphin storefront for Bahrain. It reuses the baby pages and the product tag of
 * nimbra, with its own homepage name, notice page and blog address.
 */
import { blogOrigin } from '../deployment';
import { byLanguage } from '../shared/byLanguage';
import { androidHome, iosHome, withNotice } from '../shared/home';
import { androidBabyPages, babyDepartments, babyPages } from '../shared/nimbraPages';
import { tagged } from '../shared/searchTags';
import { swapped } from '../shared/slotOrder';
import { commonPages } from '../shared/slots';
import { noticePage } from '../shared/webPages';
import { bahrain } from './bahrain';

export const elphin = bahrain('elphin', (slots) => {
  const pages = { ...commonPages, ...slots.departments(...babyDepartments), ...slots.offers };
  // Held in a name because it is used twice: spread whole, and read again for the one list that is
  // reordered.
  const android = androidBabyPages(slots);
  // The Android order counts: the android lists replace short departments of the same name, and
  // the swapped baby and moms list must follow them or its new order would be lost.
  return {
    algolia: { tagFilter: tagged('nimbra'), querySuggestionIndex: undefined },
    allowedSlots: {
      ios: {
        ...pages,
        homepage: slots.home(iosHome('Elphin', 'elphin', withNotice)),
        ...slots.shortDepartments(babyPages, true),
      },
      android: {
        ...pages,
        homepage: slots.home(androidHome(withNotice)),
        ...slots.shortDepartments(babyPages),
        ...android,
        nbbabyandmomsDepartmentSlotList: swapped(android.nbbabyandmomsDepartmentSlotList, 4),
      },
    },
    staticWebURL: noticePage('EL', 'bh'),
    blogURL: byLanguage((l) => `${blogOrigin('elphin')}/bh/${l}`),
  };
});
