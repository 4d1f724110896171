/*
 * Defines the Qatar record of dastrel, in which Android departs further from the common pages than
 * iOS does, with shortened departments and extra landing pages.
 */
import { shopOrigin } from '../deployment';
import { crossHome, landingPages, storeDepartments, storeHome } from '../shared/dastrelPages';
import { soldByDastrel } from '../shared/searchTags';
import { swapped, without } from '../shared/slotOrder';
import { commonPages } from '../shared/slots';
import { qatar } from './qatar';

export const dastrel = qatar('dastrel', (slots) => {
  // The swapped order goes to Android's cross-department page here, whereas in Kuwait it goes to
  // iOS. The crossdepartment page uses it on both platforms.
  const cross = slots.crossDepartment();
  const home = storeHome();
  const pages = {
    ...commonPages,
    ...slots.departments(...storeDepartments),
    ...slots.brandPages('orvella', 'tamsik', 'nimbra', 'brasko', 'gaddro'),
    ...slots.offers,
    crossdepartment: crossHome(swapped(cross, 3), 'dastrelqa-DeptPage-USPMessagesSlot'),
  };
  const threeSlots = Object.fromEntries(
    ['dswomen', 'dsmen', 'dsbeauty', 'home', 'dshomeandliving'].map((word) => {
      const list = slots.shortDepartment(word);
      // Keeps three entries by position. In the eight-entry list that the test pins for a short
      // department, these are the banner, the HTML strip and the centre row, so a reordered list
      // would change what is kept.
      return [`${word}DepartmentSlotList`, [list[0], list[1], list[7]]];
    }),
  );
  return {
    algolia: { tagFilter: soldByDastrel, minimumPrice: 1 },
    allowedSlots: {
      ios: {
        ...pages,
        homepage: slots.home(`TVGDastrelPageTopLinksSlot ${home}`),
        crossDepartmentSlotList: cross,
      },
      android: {
        ...pages,
        homepage: slots.home(home.replace('TVStrandsCarousel', 'TVGStrandsComponent')),
        crossDepartmentSlotList: swapped(cross, 3),
        ...threeSlots,
        ...landingPages('dastrelqa', true),
        wwdLandingPage: without(slots.sale, 'Review-Banner-Card'),
      },
    },
    currentDomain: shopOrigin('dastrel', 'qa'),
  };
});
