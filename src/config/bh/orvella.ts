/*
 * Builds the orvella storefront for Bahrain from a shared page set and the older departments,
 * which are made separately for each platform.
 */
import { shopOrigin } from '../deployment';
import { androidHome, orvellaIosHome, withNotice } from '../shared/home';
import { olderDepartments, orvellaDepartments } from '../shared/orvellaPages';
import { swapped, without } from '../shared/slotOrder';
import { commonPages } from '../shared/slots';
import { bahrain } from './bahrain';

export const orvella = bahrain('orvella', (slots) => {
  // The older departments are not in here because iOS asks for them with an extra true. Spread
  // after pages, they win over lists of the same name.
  const pages = {
    ...commonPages,
    ...slots.departments(...orvellaDepartments),
    crossDepartmentSlotList: slots.crossDepartment(),
    teensDepartmentSlotList: slots.shortDepartment('teens', true),
    ...slots.offers,
  };
  // On Android the swapped school list has to stay below olderDepartments to take effect.
  return {
    lastChangedOn: '08-02-2020',
    staticPageBaseUrl: `${shopOrigin('orvella', 'bh')}/bh/en`,
    allowedSlots: {
      ios: {
        ...pages,
        ...olderDepartments(slots, true),
        homepage: slots.home(orvellaIosHome(withNotice)),
      },
      android: {
        ...pages,
        ...olderDepartments(slots),
        homepage: without(slots.home(androidHome(withNotice)), 'Buy-It-Again-Rail'),
        ovschoolDepartmentSlotList: swapped(slots.shortDepartment('ovschool'), 3),
        wwdLandingPage: without(slots.sale, 'Review-Banner-Card'),
      },
    },
  };
});
