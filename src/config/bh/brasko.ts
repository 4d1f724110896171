/*
 * Builds the brasko storefront for Bahrain, with shared pages and one homepage for each platform.
 */
import { braskoPages } from '../shared/braskoPages';
import { iosHome, withNotice } from '../shared/home';
import { bahrain } from './bahrain';

export const brasko = bahrain('brasko', (slots) => {
  const pages = { ...braskoPages(slots), ...slots.offers };
  // The Android homepage is one string of slot names parted by spaces, with withNotice set in
  // after the banner; keep the spaces when editing it.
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
