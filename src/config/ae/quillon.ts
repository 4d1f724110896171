/*
 * Builds the quillon storefront for the Emirates. Slot lists pass through a local helper that
 * takes out the review banner, and both platforms start from the same stripped departments. Some
 * lists are then reordered or shortened further for one platform.
 */
import { globalMessages } from '../shared/globalMessages';
import { androidHome, iosHome, withNotice } from '../shared/home';
import { androidRooms, homeDepartments, rooms } from '../shared/quillonPages';
import { serviceMessages } from '../shared/serviceMessages';
import { swapped, without } from '../shared/slotOrder';
import { commonPages, type SlotLists } from '../shared/slots';
import { uae } from './uae';

/**
 * The helper returns a new record with the same page names. Only lists handed to it lose the
 * banner, so a page added later has to be wrapped as well.
 */
export const quillon = uae('quillon', 'QL', '70002185948', (slots) => {
  /** No page of this storefront shows the review banner. */
  const unreviewed = (lists: SlotLists): SlotLists =>
    Object.fromEntries(
      Object.entries(lists).map(([page, list]) => [page, without(list, 'Review-Banner-Card')]),
    );
  // Named once because two Android department lists leave this slot out.
  const rail = 'Buy-It-Again-Rail';

  // Held apart from pages so that single lists can be read back by name: iOS reorders the bedroom
  // list, Android shortens two others.
  const departments = unreviewed(slots.departments(...homeDepartments));
  // The cross-department list is swapped before the banner is taken out, so the 3 applies to the
  // full list. Moving swapped outside unreviewed could hit other slots.
  const pages = {
    ...commonPages,
    ...departments,
    ...unreviewed({ crossDepartmentSlotList: swapped(slots.crossDepartment(), 3) }),
    ...slots.offers,
  };
  // Here the order is the reverse: the bathroom list is swapped after stripping, so its 5 applies
  // to the list without the banner.
  const iosRooms = unreviewed(slots.shortDepartments(rooms, true));
  // Keys set to undefined are not the same as keys left out: they still exist, and a spread copies
  // them over an earlier value. The bedroom swaps run from the inside out, first 2 and then 1 on
  // the result.
  return {
    algolia: { favouritesProductIndex: undefined },
    allowedSlots: {
      ios: {
        ...pages,
        ...iosRooms,
        ...unreviewed({ homepage: slots.home(iosHome('Quillon', 'quillon', withNotice)) }),
        qlxbathroomDepartmentSlotList: swapped(iosRooms.qlxbathroomDepartmentSlotList, 5),
        bedroomDepartmentSlotList: swapped(swapped(departments.bedroomDepartmentSlotList, 2), 1),
      },
      android: {
        ...pages,
        ...unreviewed({
          ...androidRooms(slots),
          homepage: slots.home(androidHome(withNotice)),
          qlxkidsroomdepartmentpage: slots.shortDepartment('qlxkidsroom'),
          wwdLandingPage: slots.sale,
        }),
        decorandfurnishingDepartmentSlotList: without(departments.decorandfurnishingDepartmentSlotList, rail),
        bathroomDepartmentSlotList: without(departments.bathroomDepartmentSlotList, rail),
      },
    },
    homeMessages: serviceMessages({
      en: '<b>Free shipping </b>- on household orders over AED 100 and furniture orders starting at AED 1,500. T&C Apply.',
      ar: '<b>شحن مجّاني </b> - على طلبات منتجات المنزل بأكثر من 100 درهم وطلبات الأثاث ابتداءً من 1,500 درهم. تطبق الشروط والأحكام.',
    }),
    globalMessages: globalMessages(2, 3),
    veloraPopupFlowChanges: undefined,
    veloraPopUpTnCLink: undefined,
    enableVerifyOTPInSignUpCheckout: undefined,
    enableVerifyOTPInSignInCheckout: undefined,
  };
});
