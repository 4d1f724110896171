import { footwearDepartments } from '../shared/braskoPages';
import { iosHome, withNotice } from '../shared/home';
import { commonPages } from '../shared/slots';
import { bahrain } from './bahrain';

export const brasko = bahrain('brasko', (slots) => {
  const pages = {
    ...commonPages,
    ...slots.departments(...footwearDepartments),
    crossDepartmentSlotList: slots.crossDepartment(),
    ...slots.offers,
  };
  return {
    allowedSlots: {
      ios: { ...pages, homepage: slots.home(iosHome('Brasko', 'Brasko', withNotice)) },
      android: {
        ...pages,
        homepage: slots.home(
          `Banner ${withNotice} TVGCarouselTextComponent TVGClickAndCollectTextComponent A B C Review-Banner-Card D Buy-It-Again-Rail E TVGStrandsComponent TVGWebPageComponent`,
        ),
      },
    },
  };
});
