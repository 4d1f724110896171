import { favouritesApplication } from '../deployment';
import { androidHome, withNotice } from '../shared/home';
import { swapped } from '../shared/slotOrder';
import { commonPages } from '../shared/slots';
import { noticePage } from '../shared/webPages';
import { saudi } from './saudi';

export const orvella = saudi('orvella', (slots) => {
  const pages = {
    ...commonPages,
    ...slots.departments('home', 'beauty', 'school', 'fashionaccessories', 'homedecor', 'homefragrance'),
    crossDepartmentSlotList: slots.crossDepartment(),
  };
  const older = (twice: boolean) => ({
    ovbeautyDepartmentSlotList: slots.shortDepartment('beauty', twice),
    ovhomeDepartmentSlotList: slots.shortDepartment('home', twice),
    ovyouthDepartmentSlotList: slots.shortDepartment('teens', twice),
  });
  return {
    algolia: favouritesApplication,
    allowedSlots: {
      ios: {
        ...pages,
        ...older(true),
        homepage: slots.home(
          `TVGOrvellaPageTopLinksSlot Banner HTML-strip ${withNotice} TVGorvellaPageNavigationMenuSlot HomePage-CollectMessage HomePage-ShippingMessage A B C Review-Banner-Card D Buy-It-Again-Rail E TVStrandsCarousel`,
        ),
        teensDepartmentSlotList: slots.shortDepartment('teens', true),
      },
      android: {
        ...pages,
        ...older(false),
        homepage: slots.home(androidHome(withNotice)),
        ovschoolDepartmentSlotList: swapped(slots.shortDepartment('ovschool'), 3),
      },
    },
    supportedPaymentModes: { android: ['PAYPAL', 'CREDIT_CARD', 'COD_PAYMENT_MODE', 'SADAD'] },
    staticWebURL: noticePage('OV', 'sa'),
  };
});
