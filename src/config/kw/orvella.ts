/*
 * Defines the Kuwait record of orvella from one common set of pages, to which each platform adds
 * its home page.
 */
import { androidHome, iosHome } from '../shared/home';
import { orvellaDepartments } from '../shared/orvellaPages';
import { commonPages } from '../shared/slots';
import { kuwait } from './kuwait';

export const orvella = kuwait('orvella', (slots) => {
  // The ovyouth page is filled with the slots of 'teens'. iOS also gets a page under the teens key
  // itself, built with the extra flag.
  const pages = {
    ...commonPages,
    ...slots.departments(...orvellaDepartments),
    ...slots.shortDepartments(['ovbeauty', 'ovhome', 'ovschool']),
    ovyouthDepartmentSlotList: slots.shortDepartment('teens'),
    crossDepartmentSlotList: slots.crossDepartment(),
  };
  return {
    allowedSlots: {
      ios: {
        ...pages,
        homepage: slots.home(iosHome('Orvella', 'orvella')),
        teensDepartmentSlotList: slots.shortDepartment('teens', true),
      },
      android: { ...pages, homepage: slots.home(androidHome()) },
    },
  };
});
