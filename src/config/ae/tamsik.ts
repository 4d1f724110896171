/*
 * Builds the tamsik storefront for the Emirates, with one page set under both platforms and a
 * homepage for each.
 */
import { shopOrigin } from '../deployment';
import { androidHome, iosHome, withNotice } from '../shared/home';
import { tagged } from '../shared/searchTags';
import { without } from '../shared/slotOrder';
import { commonPages } from '../shared/slots';
import { uae } from './uae';

export const tamsik = uae('tamsik', 'TM', '70002186571', (slots) => {
  // Men and women get the full department lists, boys and girls the short ones. The helpers differ
  // in form: departments takes separate names, shortDepartments an array.
  const pages = {
    ...commonPages,
    ...slots.departments('men', 'women'),
    ...slots.shortDepartments(['boys', 'girls']),
    ...slots.offers,
  };
  return {
    domainName: undefined,
    currentDomain: shopOrigin('tamsik', 'ae'),
    algolia: { tagFilter: tagged('tamsik', 'brasko') },
    allowedSlots: {
      ios: { ...pages, homepage: slots.home(iosHome('Tamsik', 'tamsik', withNotice)) },
      android: {
        ...pages,
        homepage: without(slots.home(androidHome(withNotice)), 'HTML-strip'),
        wwdLandingPage: slots.sale,
      },
    },
  };
});
