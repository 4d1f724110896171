import { androidHome } from '../shared/home';
import { swapped, without } from '../shared/slotOrder';
import { returnPolicy } from '../shared/webPages';
import { qatar } from './qatar';

export const orvella = qatar('orvella', (slots) => {
  const pages = {
    ovbeautyDepartmentSlotList: slots.shortDepartment('beauty'),
    ovhomeDepartmentSlotList: slots.shortDepartment('home'),
    ovyouthDepartmentSlotList: slots.shortDepartment('teens'),
    ...slots.offers,
  };
  return {
    lastChangedOn: '08-02-2020',
    allowedSlots: {
      ios: {
        ...pages,
        homepage: slots.home(
          'TVGOrvellaPageTopLinksSlot Banner HTML-strip HomePage-USP-Message TVGorvellaPageNavigationMenuSlot HomePage-CollectMessage HomePage-ShippingMessage A B C Review-Banner-Card D Buy-It-Again-Rail E TVStrandsCarousel HomePage_WebContent_iPhone',
        ),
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
