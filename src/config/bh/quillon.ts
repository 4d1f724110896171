/*
 * Builds the quillon storefront for Bahrain, laying room lists and homepages for each platform
 * over shared pages.
 */
import { androidHome, iosHome, withNotice } from '../shared/home';
import { androidRooms, homeDepartments, rooms } from '../shared/quillonPages';
import { swapped, without } from '../shared/slotOrder';
import { commonPages } from '../shared/slots';
import { bahrain } from './bahrain';

export const quillon = bahrain('quillon', (slots) => {
  // The first of two swaps. The second, with 7, works on this result when crossDepartmentSlotList
  // is set.
  const cross = swapped(slots.crossDepartment(), 3);
  const pages = {
    ...commonPages,
    ...slots.departments(...homeDepartments),
    crossDepartmentSlotList: swapped(cross, 7),
    ...slots.offers,
  };
  // On Android the short kids' room list comes after androidRooms, so it wins if both supply that
  // page.
  return {
    allowedSlots: {
      ios: {
        ...pages,
        homepage: slots.home(iosHome('Quillon', 'quillon', withNotice)),
        ...slots.shortDepartments(rooms, true),
      },
      android: {
        ...pages,
        homepage: slots.home(androidHome(withNotice)),
        ...androidRooms(slots),
        ...slots.shortDepartments(['qlxkidsroom']),
        wwdLandingPage: without(slots.sale, 'Review-Banner-Card'),
      },
    },
  };
});
