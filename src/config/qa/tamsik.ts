/*
 * Builds the Qatar QA settings for tamsik, with one set of pages shared by both platforms and then
 * adjusted for each.
 */
import { shopOrigin } from '../deployment';
import { androidHome, iosHome } from '../shared/home';
import { tagged } from '../shared/searchTags';
import { returnPolicy } from '../shared/webPages';
import { qatar } from './qatar';

export const tamsik = qatar('tamsik', (slots) => {
  // Offers are spread last, so an offer page replaces a department page of the same key.
  const pages = { ...slots.shortDepartments(['boys', 'girls', 'men', 'women']), ...slots.offers };
  // On iOS the men and women lists are built again with the second argument true; they must follow
  // ...pages to win, while boys and girls keep the shared form.
  return {
    domainName: undefined,
    currentDomain: shopOrigin('tamsik', 'qa'),
    algolia: { tagFilter: tagged('tamsik', 'brasko') },
    allowedSlots: {
      ios: {
        ...pages,
        homepage: slots.home(iosHome('Tamsik', 'tamsik')),
        ...slots.shortDepartments(['men', 'women'], true),
      },
      android: { ...pages, homepage: slots.home(androidHome()), wwdLandingPage: slots.sale },
    },
    helpReturnPolicy: returnPolicy('tamsik', 'ae', '70002186571'),
    theme: undefined,
  };
});
