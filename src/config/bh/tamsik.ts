/*
 * Builds the tamsik storefront for Bahrain, including its own notice page, shipping text and
 * return policy.
 */
import { androidHome, iosHome, withNotice } from '../shared/home';
import { tagged } from '../shared/searchTags';
import { serviceMessages } from '../shared/serviceMessages';
import { without } from '../shared/slotOrder';
import { commonPages } from '../shared/slots';
import { noticePage, returnPolicy } from '../shared/webPages';
import { bahrain } from './bahrain';

export const tamsik = bahrain('tamsik', (slots) => {
  // Boys and girls are not among the departments requested here; Android adds them below.
  const pages = { ...commonPages, ...slots.departments('women', 'men'), ...slots.offers };
  // The two Android additions are made differently: boys goes through shortDepartments, which
  // names the key itself, while the girls' list is placed under girlsdepartmentpage by hand.
  return {
    algolia: { tagFilter: tagged('tamsik', 'brasko') },
    allowedSlots: {
      ios: { ...pages, homepage: slots.home(iosHome('Tamsik', 'tamsik', withNotice)) },
      android: {
        ...pages,
        homepage: without(slots.home(androidHome(withNotice)), 'Buy-It-Again-Rail'),
        ...slots.shortDepartments(['boys']),
        girlsdepartmentpage: slots.shortDepartment('girls'),
        wwdLandingPage: slots.sale,
      },
    },
    staticWebURL: noticePage('TM', 'bh'),
    homeMessages: serviceMessages({
      en: '<b>Free shipping </b>- on orders above BHD 20',
      ar: '<b>شحن مجّاني</b> - للطلبات فوق الـ 20 دينار',
    }),
    helpReturnPolicy: returnPolicy('tamsik', 'bh', '70002186603'),
  };
});
