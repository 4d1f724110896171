/*
 * Builds the brasko storefront for the Emirates. The callback given to uae receives the slot
 * helpers, gathers the pages that both platforms share, then gives iOS and Android each its own
 * homepage. Brand, page code and return-policy number go to uae as plain arguments.
 */
import { blogOrigin } from '../deployment';
import { braskoPages } from '../shared/braskoPages';
import { byLanguage } from '../shared/byLanguage';
import { addressTitle } from '../shared/gulfSettings';
import { iosHome, withNotice } from '../shared/home';
import { uae } from './uae';

export const brasko = uae('brasko', 'BR', '70002186067', (slots) => {
  // Spread order matters: where braskoPages and slots.offers hold the same page, the offers list
  // wins.
  const pages = { ...braskoPages(slots), ...slots.offers };
  return {
    allowedSlots: {
      ios: { ...pages, homepage: slots.home(iosHome('Brasko', 'Brasko', withNotice)) },
      android: {
        ...pages,
        homepage: slots.home(
          `Banner ${withNotice} staticWebContent-2 TVGCarouselTextComponent A B C Review-Banner-Card D Buy-It-Again-Rail E TVGStrandsComponent TVGWebPageComponent`,
        ),
        wwdLandingPage: slots.sale,
      },
    },
    blogURL: byLanguage((l) => `${blogOrigin('brasko')}/ae/${l}`),
    addressLine1ErrorText: addressTitle,
  };
});
