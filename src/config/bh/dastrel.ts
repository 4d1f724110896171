/*
 * Builds the dastrel storefront for Bahrain from shared pages, one homepage and one
 * cross-department list that the platforms adapt.
 */
import { crossHome, storeDepartments } from '../shared/dastrelPages';
import { soldByDastrel } from '../shared/searchTags';
import { replaced, swapped, without } from '../shared/slotOrder';
import { commonPages } from '../shared/slots';
import { bahrain } from './bahrain';

export const dastrel = bahrain('dastrel', (slots) => {
  // The plain list: Android shows it as it is, iOS replaces one entry, and crossHome derives the
  // cross-department page from it.
  const cross = slots.crossDepartment();
  // iOS uses this homepage whole, and Android leaves out the top links and the strands carousel.
  const home = slots.home(
    'TVGDastrelPageTopLinksSlot Banner HTML-strip staticWebContent-1 A B C Review-Banner-Card D Buy-It-Again-Rail E +TrendingOffersSlot +TopBrandsSlot +NewArrivalsSlot +BrandedOffersSlot +GreatRewardsSlot TVStrandsCarousel +SocialMediaSlot',
  );
  const pages = {
    ...commonPages,
    ...slots.departments(...storeDepartments),
    ...slots.brandPages('orvella', 'tamsik', 'elphin', 'brasko', 'gaddro'),
    crossdepartment: crossHome(cross),
  };
  // slots.offers is spread on Android only. The iOS women's list follows pages and therefore
  // replaces the one made from storeDepartments.
  return {
    algolia: { tagFilter: soldByDastrel },
    allowedSlots: {
      ios: {
        ...pages,
        homepage: home,
        womenDepartmentSlotList: swapped(slots.department('women'), 13),
        crossDepartmentSlotList: replaced(cross, 3, 'dastrelae-DeptPage-cross-v2-USPMessagesSlot'),
      },
      android: {
        ...pages,
        ...slots.offers,
        homepage: without(home, 'TVGDastrelPageTopLinksSlot', 'TVStrandsCarousel'),
        crossDepartmentSlotList: cross,
      },
    },
  };
});
