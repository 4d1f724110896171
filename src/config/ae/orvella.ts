/*
 * Builds the orvella storefront for the Emirates. A shared page set is laid down first; each
 * platform then adds its homepage, school list and sale landing page on top. Live chat is switched
 * on for English only.
 */
import { liveChat } from '../deployment';
import { androidHome, orvellaIosHome, withNotice } from '../shared/home';
import { olderDepartments } from '../shared/orvellaPages';
import { swapped, without } from '../shared/slotOrder';
import { commonPages } from '../shared/slots';
import { uae } from './uae';

export const orvella = uae('orvella', 'OV', '70002186006', (slots) => {
  // Later spreads win: a department that olderDepartments also supplies takes its list from the
  // slots.departments call below it, and slots.offers outranks both.
  const pages = {
    ...commonPages,
    ...olderDepartments(slots),
    ...slots.departments('beauty', 'home', 'school', 'fashionaccessories', 'homedecor', 'homefragrance'),
    crossDepartmentSlotList: slots.crossDepartment(),
    ...slots.offers,
  };
  // liveChat is spread after the two chat fields, so a field of the same name in it would replace
  // them.
  return {
    lastChangedOn: '08-02-2020',
    allowedSlots: {
      ios: {
        ...pages,
        homepage: slots.home(orvellaIosHome(withNotice)),
        ovschoolDepartmentSlotList: slots.shortDepartment('ovschool', true),
        wwdLandingPage: slots.sale,
      },
      android: {
        ...pages,
        homepage: slots.home(androidHome(withNotice)),
        ovschoolDepartmentSlotList: swapped(slots.shortDepartment('ovschool'), 3),
        wwdLandingPage: without(slots.sale, 'Review-Banner-Card'),
      },
    },
    strands: { templates: { searchOurSuggestionsTPL: 'ORVELLA_CART-2' } },
    liveChatModule: {
      isLiveChatEnabled: { en: true, ar: false },
      liveChatGroupId: 1,
      ...liveChat,
    },
  };
});
