/*
 * Defines the Oman record of dastrel by taking the store's usual lists and removing the slots that
 * are not wanted here. Most of the work is in deriving one list from another, so a change to an
 * early list also reaches the later ones.
 */
import { storeDepartments } from '../shared/dastrelPages';
import { soldByDastrel } from '../shared/searchTags';
import { replaced, swapped, without } from '../shared/slotOrder';
import { commonPages, type SlotLists } from '../shared/slots';
import { oman } from './oman';

export const dastrel = oman('dastrel', (slots) => {
  const bare = (list: string[]) => without(list, 'HTML-strip', 'Buy-It-Again-Rail');
  // Rebuilds the record page by page under the same keys. The offers are spread in after this
  // step, so they keep their entries unfiltered.
  const bareAll = (lists: SlotLists): SlotLists =>
    Object.fromEntries(Object.entries(lists).map(([page, list]) => [page, bare(list)]));

  const cross = bare(slots.crossDepartment());
  // Starts from the already shortened cross list, so this one lacks four names in total.
  const crossHome = without(cross, 'Monetate-Promo-Strip', 'dastrelom-DeptPage-cross-v2-USPMessagesSlot');
  const { inhouselandingpage, categorySlotSuffix } = commonPages;
  const pages = {
    inhouselandingpage,
    categorySlotSuffix,
    ...bareAll({
      ...slots.departments(...storeDepartments),
      ...slots.brandPages('orvella', 'tamsik', 'nimbra', 'brasko', 'gaddro'),
    }),
    ...slots.offers,
  };
  const home =
    'Banner A B C Review-Banner-Card D E +TrendingOffersSlot +TopBrandsSlot +NewArrivalsSlot +BrandedOffersSlot TVStrandsCarousel +GreatRewardsSlot +SocialMediaSlot';
  // A key set to undefined still overwrites an earlier value in a spread, which leaving the key
  // out would not do.
  return {
    algolia: { tagFilter: soldByDastrel, querySuggestionIndex: undefined, minimumPrice: 0.1 },
    allowedSlots: {
      ios: {
        ...pages,
        homepage: slots.home(`TVGDastrelPageTopLinksSlot ${home}`),
        crossDepartmentSlotList: swapped(cross, 2),
        crossdepartment: replaced(crossHome, 1, 'dastrelom-DeptPage-cross-USPMessagesSlot'),
      },
      android: {
        ...pages,
        homepage: slots.home(home.replace('TVStrandsCarousel', 'TVGStrandsComponent')),
        crossDepartmentSlotList: cross,
        crossdepartment: crossHome,
      },
    },
  };
});
