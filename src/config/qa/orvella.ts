/*
 * Defines the Qatar record of orvella from the older department pages and the offers.
 */
import { androidHome, orvellaIosHome } from '../shared/home';
import { olderDepartments } from '../shared/orvellaPages';
import { swapped, without } from '../shared/slotOrder';
import { returnPolicy } from '../shared/webPages';
import { qatar } from './qatar';

export const orvella = qatar('orvella', (slots) => {
  const pages = {
    ...olderDepartments(slots),
    ...slots.offers,
  };
  // The school page starts from the same word on both platforms: iOS builds it with the flag,
  // Android builds it without and then swaps at 3. The sale page is whole on iOS and lacks the
  // review card on Android.
  return {
    lastChangedOn: '08-02-2020',
    allowedSlots: {
      ios: {
        ...pages,
        homepage: slots.home(orvellaIosHome()),
        ovschoolDepartmentSlotList: slots.shortDepartment('ovschool', true),
        wwdLandingPage: slots.sale,
      },
      android: {
        ...pages,
        homepage: slots.home(androidHome()),
        ovschoolDepartmentSlotList: swapped(slots.shortDepartment('ovschool'), 3),
        wwdLandingPage: without(slots.sale, 'Review-Banner-Card'),
      },
    },
    helpReturnPolicy: returnPolicy('orvella', 'ae', '70002186006'),
    theme: undefined,
  };
});
