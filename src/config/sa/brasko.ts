import { favouritesApplication } from '../deployment';
import { footwearDepartments } from '../shared/braskoPages';
import { androidHome, iosHome, withNotice } from '../shared/home';
import { commonPages } from '../shared/slots';
import { saudi } from './saudi';

export const brasko = saudi('brasko', (slots) => {
  const pages = {
    ...commonPages,
    ...slots.departments(...footwearDepartments),
    crossDepartmentSlotList: slots.crossDepartment(),
  };
  return {
    algolia: favouritesApplication,
    allowedSlots: {
      ios: { ...pages, homepage: slots.home(iosHome('Brasko', 'Brasko', withNotice)) },
      android: { ...pages, homepage: slots.home(androidHome(withNotice)) },
    },
  };
});
