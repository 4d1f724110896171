/*
 * Assembles the Saudi settings for dastrel, a store that also shows pages for five brands. The
 * cross-department list and the brand pages are built once, go into a shared set of pages, and are
 * then reordered for iOS alone.
 */
import { searchApplications } from '../deployment';
import { crossHome, storeDepartments, storeHome } from '../shared/dastrelPages';
import { soldByDastrel } from '../shared/searchTags';
import { swapped } from '../shared/slotOrder';
import { commonPages } from '../shared/slots';
import { saudi } from './saudi';

export const dastrel = saudi('dastrel', (slots) => {
  // Kept in a variable because three places start from this same order: crossHome, the swapped iOS
  // list and the unswapped Android list.
  const cross = slots.crossDepartment();
  const brands = slots.brandPages('orvella', 'tamsik', 'nimbra', 'brasko', 'gaddro');
  const pages = {
    ...commonPages,
    ...slots.departments(...storeDepartments),
    ...brands,
    crossdepartment: crossHome(cross),
  };
  // The iOS nimbra list must come after ...pages to replace the one from brands. On Android,
  // replace changes just the first TVStrandsCarousel in the layout string, and would leave the
  // string as it is if that name were absent.
  return {
    algolia: { ...searchApplications.two, tagFilter: soldByDastrel },
    allowedSlots: {
      ios: {
        ...pages,
        homepage: slots.home(
          'TVGDastrelPageTopLinksSlot Banner HTML-strip staticWebContent-1 A B C Review-Banner-Card D Buy-It-Again-Rail E +TrendingOffersSlot D +TopBrandsSlot +NewArrivalsSlot +GreatRewardsSlot +BrandedOffersSlot TVStrandsCarousel +SocialMediaSlot',
        ),
        crossDepartmentSlotList: swapped(cross, 3),
        nimbra_clpSlotList_v2: swapped(brands.nimbra_clpSlotList_v2, 5),
      },
      android: {
        ...pages,
        homepage: slots.home(
          storeHome('HTML-strip staticWebContent-1').replace('TVStrandsCarousel', 'TVGStrandsComponent'),
        ),
        crossDepartmentSlotList: cross,
      },
    },
  };
});
