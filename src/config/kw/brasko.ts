import { footwearDepartments } from '../shared/braskoPages';
import { androidHome, iosHome } from '../shared/home';
import { commonPages } from '../shared/slots';
import { kuwait } from './kuwait';

export const brasko = kuwait('brasko', (slots) => {
  const pages = {
    ...commonPages,
    ...slots.departments(...footwearDepartments),
    crossDepartmentSlotList: slots.crossDepartment(),
  };
  return {
    allowedSlots: {
      ios: { ...pages, homepage: slots.home(iosHome('Brasko', 'Brasko')) },
      android: { ...pages, homepage: slots.home(androidHome()) },
    },
  };
});
