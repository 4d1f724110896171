/*
 * Defines the Qatar record of brasko, with five short department pages and the offers on both
 * platforms.
 */
import { androidHome, iosHome } from '../shared/home';
import { without } from '../shared/slotOrder';
import { returnPolicy } from '../shared/webPages';
import { qatar } from './qatar';

export const brasko = qatar('brasko', (slots) => {
  const pages = {
    ...slots.shortDepartments(['men', 'women', 'boys', 'girls', 'accessories']),
    ...slots.offers,
  };
  // Android also gets the sale list as its landing page, without the review card. Here and for the
  // home page, the later key would replace one from pages.
  return {
    allowedSlots: {
      ios: { ...pages, homepage: slots.home(iosHome('Brasko', 'Brasko')) },
      android: {
        ...pages,
        homepage: slots.home(androidHome()),
        wwdLandingPage: without(slots.sale, 'Review-Banner-Card'),
      },
    },
    helpReturnPolicy: returnPolicy('brasko', 'ae', '70002186067'),
    theme: undefined,
  };
});
