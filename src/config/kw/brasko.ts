/*
 * Defines the Kuwait record of brasko, giving both platforms the same pages except for the home
 * page.
 */
import { braskoPages } from '../shared/braskoPages';
import { androidHome, iosHome } from '../shared/home';
import { kuwait } from './kuwait';

/**
 * The home page follows the spread, so it would replace one in pages.
 */
export const brasko = kuwait('brasko', (slots) => {
  const pages = braskoPages(slots);
  return {
    allowedSlots: {
      ios: { ...pages, homepage: slots.home(iosHome('Brasko', 'Brasko')) },
      android: { ...pages, homepage: slots.home(androidHome()) },
    },
  };
});
