/*
 * Builds the dastrel storefront for the Emirates. A few values are prepared first (the
 * cross-department list, the homepage text, the pages of five brands and the shared pages), and
 * both platforms then derive their slot lists from them. iOS takes them nearly as they are, while
 * Android reorders some and leaves slots out of others.
 */
import { blocksOrigin, shopOrigin, storeAnalytics } from '../deployment';
import { byLanguage } from '../shared/byLanguage';
import { crossHome, landingPages, storeDepartments, storeHome } from '../shared/dastrelPages';
import { soldByDastrel } from '../shared/searchTags';
import { swapped, without } from '../shared/slotOrder';
import { commonPages } from '../shared/slots';
import { uae } from './uae';

export const dastrel = uae('dastrel', 'DS', '70002185898', (slots) => {
  const cross = slots.crossDepartment();
  // Still one string at this point, not a list. Android relies on that: it renames the strands
  // slot with String.replace, which changes the first match only, before slots.home receives the
  // text.
  const home = storeHome('HTML-strip staticWebContent-1');
  // Kept apart from pages because Android runs each of these lists through without to drop the
  // review banner, while iOS spreads them unchanged.
  const brands = slots.brandPages('orvella', 'tamsik', 'nimbra', 'brasko', 'gaddro');
  const pages = { ...commonPages, ...slots.departments(...storeDepartments), ...slots.offers };
  // The platform goes into the file name exactly as passed, so blocks('iOS') gives a link ending
  // in blocks_iOS_v2_bottom_ae_en.html for English. Keep the capitals.
  const blocks = (platform: string) => ({
    link: byLanguage(
      (l) => `${blocksOrigin('dastrel')}/sites/ecomm/files/mobile/blocks_${platform}_v2_bottom_ae_${l}.html`,
    ),
  });
  // In the Android part wwdLandingPage stands last, so it replaces the same page coming from pages
  // or landingPages.
  return {
    currentDomain: shopOrigin('dastrel', 'ae'),
    algolia: { tagFilter: soldByDastrel },
    allowedSlots: {
      ios: {
        ...pages,
        ...brands,
        homepage: slots.home(`TVGDastrelPageTopLinksSlot ${home}`),
        crossDepartmentSlotList: cross,
        crossdepartment: crossHome(cross),
      },
      android: {
        ...pages,
        ...Object.fromEntries(
          Object.entries(brands).map(([page, list]) => [page, without(list, 'Review-Banner-Card')]),
        ),
        homepage: slots.home(home.replace('TVStrandsCarousel', 'TVGStrandsComponent')),
        crossDepartmentSlotList: swapped(cross, 3),
        crossdepartment: without(swapped(cross, 3), 'Monetate-Promo-Strip', 'Review-Banner-Card'),
        ...landingPages('dastrelae', false),
        wwdLandingPage: without(slots.sale, 'Review-Banner-Card'),
      },
    },
    filtersHiddenInPLP: [
      'price',
      'badge.title.en',
      'badge.title.ar',
      'allPromotions.en',
      'allPromotions.ar',
      'sort',
    ],
    globalMessages: {
      'payment.redirect.url.empty': {
        en: "Oops! We've encountered an error during your payment, please try again",
        ar: 'وجه الفتاة! لقد واجهنا خطأ أثناء الدفع ، يرجى المحاولة مرة أخرى',
      },
    },
    staticUrls: { webComponent: { ios: blocks('iOS'), android: blocks('android') } },
    isFodelEnabled: true,
    shouldListAllCountries: false,
    isUserCountryFromHybrisEnabled: true,
    posthogModuleConfiguration: storeAnalytics,
  };
});
