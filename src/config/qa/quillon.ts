/*
 * Defines the Qatar record of quillon, whose department pages are rooms and whose shipping message
 * has its own thresholds.
 */
import { globalMessages } from '../shared/globalMessages';
import { androidHome, iosHome } from '../shared/home';
import { androidRooms, rooms } from '../shared/quillonPages';
import { serviceMessages } from '../shared/serviceMessages';
import { without } from '../shared/slotOrder';
import { helpCentre, returnPolicy } from '../shared/webPages';
import { qatar } from './qatar';

export const quillon = qatar('quillon', (slots) => {
  // iOS lists its rooms with the flag, while Android has a separate helper for them and one more
  // page for the kids' room. The shipping message is written out because it names two amounts, 100
  // for household and 1,500 for furniture orders, where the country's message takes a single one.
  return {
    allowedSlots: {
      ios: {
        homepage: slots.home(iosHome('Quillon', 'quillon')),
        ...slots.offers,
        ...slots.shortDepartments(rooms, true),
      },
      android: {
        homepage: slots.home(androidHome()),
        ...slots.offers,
        ...androidRooms(slots),
        qlxkidsroomdepartmentpage: slots.shortDepartment('qlxkidsroom'),
        wwdLandingPage: without(slots.sale, 'Review-Banner-Card'),
      },
    },
    homeMessages: serviceMessages({
      en: '<b>Free shipping </b>- on household orders over QAR 100 and furniture orders starting at QAR 1,500. T&C Apply.',
      ar: '<b>شحن مجّاني </b> - على طلبات منتجات المنزل بأكثر من 100 ر.ق وطلبات الأثاث ابتداءً من 1,500 ر.ق. تطبق الشروط والأحكام.',
    }),
    helpReturnPolicy: returnPolicy('quillon', 'ae', '70002185948'),
    helpCentreURLFormat: helpCentre('quillon', 'ae'),
    globalMessages: globalMessages(2, 3),
    theme: undefined,
  };
});
