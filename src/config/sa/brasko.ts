/*
 * Builds the Saudi settings for brasko: both platforms share the brasko pages and differ in the
 * homepage, which carries the notice on each.
 */
import { favouritesApplication } from '../deployment';
import { braskoPages } from '../shared/braskoPages';
import { androidHome, iosHome, withNotice } from '../shared/home';
import { saudi } from './saudi';

export const brasko = saudi('brasko', (slots) => {
  const pages = braskoPages(slots);
  return {
    algolia: favouritesApplication,
    allowedSlots: {
      ios: { ...pages, homepage: slots.home(iosHome('Brasko', 'Brasko', withNotice)) },
      android: { ...pages, homepage: slots.home(androidHome(withNotice)) },
    },
  };
});
