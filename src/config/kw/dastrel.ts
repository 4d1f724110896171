/*
 * Defines the Kuwait record of dastrel, a store that also has pages for five other brands.
 * Department and brand pages are the same on both platforms, while the home and cross-department
 * lists are derived from one source and then adjusted for each.
 */
import { crossHome, storeDepartments, storeHome } from '../shared/dastrelPages';
import { soldByDastrel } from '../shared/searchTags';
import { swapped } from '../shared/slotOrder';
import { commonPages } from '../shared/slots';
import { kuwait } from './kuwait';

export const dastrel = kuwait('dastrel', (slots) => {
  const cross = slots.crossDepartment();
  // The home list is text. Android replaces the first TVStrandsCarousel in it, and text without
  // that word would pass through unchanged.
  const home = storeHome();
  const pages = {
    ...commonPages,
    ...slots.departments(...storeDepartments),
    ...slots.brandPages('orvella', 'tamsik', 'nimbra', 'brasko', 'gaddro'),
  };
  return {
    algolia: { tagFilter: soldByDastrel },
    allowedSlots: {
      ios: {
        ...pages,
        homepage: slots.home(`TVGDastrelPageTopLinksSlot ${home}`),
        crossDepartmentSlotList: swapped(cross, 3),
        crossdepartment: crossHome(cross, 'dastrelkw-DeptPage-cross-USPMessagesSlot'),
      },
      android: {
        ...pages,
        homepage: slots.home(home.replace('TVStrandsCarousel', 'TVGStrandsComponent')),
        crossDepartmentSlotList: cross,
        crossdepartment: crossHome(cross),
      },
    },
  };
});
