/*
 * Builds the Saudi settings for quillon, whose two homepages are spelled out slot by slot and
 * whose room pages come from a different helper on each platform. It gives no algolia entry of its
 * own.
 */
import { androidRooms, homeDepartments, rooms } from '../shared/quillonPages';
import { replaced, swapped } from '../shared/slotOrder';
import { commonPages } from '../shared/slots';
import { saudi } from './saudi';

export const quillon = saudi('quillon', (slots) => {
  const pages = {
    ...commonPages,
    ...slots.departments(...homeDepartments),
    crossDepartmentSlotList: swapped(slots.crossDepartment(), 3),
  };
  // Held in a variable because it is used twice below: spread whole into the Android pages, and
  // read for the bedroom list that gets one slot replaced. That replacement has to stay after
  // ...android, or the spread would put the unchanged list back.
  const android = androidRooms(slots);
  return {
    allowedSlots: {
      ios: {
        ...pages,
        homepage: slots.home(
          'TVGQuillonPageTopLinksSlot Banner HTML-strip HomePage-USP-Message staticWebContent-1 TVGquillonPageNavigationMenuSlot HomePage-ShippingMessage A B C Review-Banner-Card D Buy-It-Again-Rail E TVStrandsCarousel HomePage_WebContent_iPhone',
        ),
        ...slots.shortDepartments(rooms, true),
      },
      android: {
        ...pages,
        homepage: slots.home(
          'Banner HomePage-USP-Message staticWebContent-1 TVGCarouselTextComponent A B C Review-Banner-Card D Buy-It-Again-Rail E TVGStrandsComponent TVGWebPageComponent',
        ),
        ...android,
        qlxbedroomDepartmentSlotList: replaced(
          android.qlxbedroomDepartmentSlotList,
          4,
          'quillonsa-qlxbedroom-departmentpage-productCarousalSlot',
        ),
      },
    },
  };
});
