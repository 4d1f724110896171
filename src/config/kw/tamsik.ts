/*
 * Defines the Kuwait record of tamsik, with full department pages for women and men on both
 * platforms.
 */
import { androidHome, iosHome } from '../shared/home';
import { serviceMessages } from '../shared/serviceMessages';
import { commonPages } from '../shared/slots';
import { returnPolicy } from '../shared/webPages';
import { freeShippingAboveNine, kuwait } from './kuwait';

export const tamsik = kuwait('tamsik', (slots) => {
  // Boys and girls are added for Android only, in the shorter form. The test pins the eight
  // entries of the boys list and the thirteen of the Android home page.
  const pages = { ...commonPages, ...slots.departments('women', 'men') };
  return {
    allowedSlots: {
      ios: { ...pages, homepage: slots.home(iosHome('Tamsik', 'tamsik')) },
      android: {
        ...pages,
        homepage: slots.home(androidHome()),
        ...slots.shortDepartments(['boys', 'girls']),
      },
    },
    homeMessages: serviceMessages(...freeShippingAboveNine),
    helpReturnPolicy: returnPolicy('tamsik', 'kw', '70002195067'),
  };
});
