/*
 * Builds the vorn storefront for the Emirates; Android differs from iOS in its sale landing page
 * alone.
 */
import { without } from '../shared/slotOrder';
import { commonPages } from '../shared/slots';
import { vornPages } from '../shared/vornPages';
import { uae } from './uae';

export const vorn = uae('vorn', 'TM', '70002171231', (slots) => {
  // A single page is picked, so the rest of commonPages stays out.
  const { inhouselandingpage } = commonPages;
  const pages = { inhouselandingpage, ...vornPages(slots), ...slots.offers };
  return {
    allowedSlots: {
      ios: pages,
      android: { ...pages, wwdLandingPage: without(slots.sale, 'Review-Banner-Card') },
    },
  };
});
