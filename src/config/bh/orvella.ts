import { shopOrigin } from '../deployment';
import { androidHome, withNotice } from '../shared/home';
import { swapped, without } from '../shared/slotOrder';
import { commonPages } from '../shared/slots';
import { bahrain } from './bahrain';

export const orvella = bahrain('orvella', (slots) => {
  const pages = {
    ...commonPages,
    ...slots.departments('home', 'beauty', 'school', 'fashionaccessories', 'homedecor', 'homefragrance'),
    crossDepartmentSlotList: slots.crossDepartment(),
    teensDepartmentSlotList: slots.shortDepartment('teens', true),
    ...slots.offers,
  };
  const older = (twice: boolean) => ({
    ovbeautyDepartmentSlotList: slots.shortDepartment('beauty', twice),
    ovhomeDepartmentSlotList: slots.shortDepartment('home', twice),
    ovyouthDepartmentSlotList: slots.shortDepartment('teens', twice),
  });
  return {
    lastChangedOn: '08-02-2020',
    staticPageBaseUrl: `${shopOrigin('orvella', 'bh')}/bh/en`,
    allowedSlots: {
      ios: {
        ...pages,
        ...older(true),
        homepage: slots.home(
          `TVGOrvellaPageTopLinksSlot Banner HTML-strip ${withNotice} TVGorvellaPageNavigationMenuSlot HomePage-CollectMessage HomePage-ShippingMessage A B C Review-Banner-Card D Buy-It-Again-Rail E TVStrandsCarousel HomePage_WebContent_iPhone`,
        ),
      },
      android: {
        ...pages,
        ...older(false),
        homepage: without(slots.home(androidHome(withNotice)), 'Buy-It-Again-Rail'),
        ovschoolDepartmentSlotList: swapped(slots.shortDepartment('ovschool'), 3),
        wwdLandingPage: without(slots.sale, 'Review-Banner-Card'),
      },
    },
  };
});
