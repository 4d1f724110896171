/*
 * Builds the Saudi settings for orvella from common, department and cross-department pages, with
 * the older departments laid over them in a form chosen for each platform.
 */
import { favouritesApplication } from '../deployment';
import { androidHome, orvellaIosHome, withNotice } from '../shared/home';
import { olderDepartments, orvellaDepartments } from '../shared/orvellaPages';
import { swapped, without } from '../shared/slotOrder';
import { commonPages } from '../shared/slots';
import { noticePage } from '../shared/webPages';
import { saudi } from './saudi';

export const orvella = saudi('orvella', (slots) => {
  const pages = {
    ...commonPages,
    ...slots.departments(...orvellaDepartments),
    crossDepartmentSlotList: slots.crossDepartment(),
  };
  // Order matters within each platform: the teens and ovschool lists follow olderDepartments so
  // that they win over an equal key from it. The iOS homepage is filtered after slots.home has
  // run, so the removed name must match an entry of the finished list. The payment modes name
  // android alone and leave out the two TABBY modes that saudi.ts lists.
  return {
    algolia: favouritesApplication,
    allowedSlots: {
      ios: {
        ...pages,
        ...olderDepartments(slots, true),
        homepage: without(slots.home(orvellaIosHome(withNotice)), 'HomePage_WebContent_iPhone'),
        teensDepartmentSlotList: slots.shortDepartment('teens', true),
      },
      android: {
        ...pages,
        ...olderDepartments(slots),
        homepage: slots.home(androidHome(withNotice)),
        ovschoolDepartmentSlotList: swapped(slots.shortDepartment('ovschool'), 3),
      },
    },
    supportedPaymentModes: { android: ['PAYPAL', 'CREDIT_CARD', 'COD_PAYMENT_MODE', 'SADAD'] },
    staticWebURL: noticePage('OV', 'sa'),
  };
});
