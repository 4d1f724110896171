/*
 * Holds, for each brand, only the settings in which it differs, as partial records in the shape of
 * StorefrontConfig. Small helpers build the parts that repeat, such as media links and
 * switched-off page codes. A key left out says nothing about the setting, while an undefined one,
 * as disallowedEventTypes has for nimbra and quillon, takes the key away once the record passes
 * through combine as a later layer. The table is built when the module loads, so apiErrorMessages
 * must by then hold the delivery error from which quillon takes its Arabic text. Several brands
 * point to the same helper objects, so a record must be copied, not edited in place.
 */
import type { Brand } from '../brands';
import type { StorefrontConfig } from '../StorefrontConfig';
import { apiErrorMessages } from './apiErrorMessages';

/**
 * One object shared by the switches that use the key isEnabled. It does not fit giftCard, whose
 * key is spelled isEnable.
 */
const on = { isEnabled: true };
/**
 * Written out rather than left away because gulfSettings turns waysOfPaymentModule and
 * displayBrandNameLogo on: only an explicit false in a later layer of combine turns them off
 * again.
 */
const off = { isEnabled: false };
/**
 * Turns a list of codes into a record of false flags: 'men', 'women' gives men: false and women:
 * false. A code given twice yields one key, and no codes yield an empty record. The codes become
 * the keys, which is why quillon passes its own department list: its category is 'bath' but its
 * department 'bathroom'.
 */
const allOff = (...codes: string[]) => Object.fromEntries(codes.map((code) => [code, false]));
/**
 * Holds nothing but the title, so that combining it over gulfSettings replaces 'Most Popular' and
 * leaves the other strands members, such as apiKey and templates, as they were. Brands that need
 * more spread it into a strands record of their own, as nimbra and dastrel do.
 */
const recentlyViewed = { homeTitle: { en: 'Recently Viewed', ar: 'استعرضتها مؤخرًا' } };

/**
 * Takes account names, not links, and they may differ per network, as for quillon and brasko. Only
 * the Twitter link varies by language, through its lang parameter. With hasTwitter false the link
 * is still built and only its isEnabled flag turns false, so code that shows the link has to look
 * at the flag, not at whether a link exists.
 */
const social = (facebook: string, twitter: string, instagram: string, hasTwitter = true) => ({
  fbLink: { isEnabled: true, link: `https://www.facebook.com/${facebook}` },
  twitterLink: {
    isEnabled: hasTwitter,
    link: { en: `https://twitter.com/${twitter}?lang=en`, ar: `https://twitter.com/${twitter}?lang=ar` },
  },
  instaLink: { isEnabled: true, link: `https://www.instagram.com/${instagram}/` },
});

/** The headless CMS pages of a brand, all switched off. */
const pages = (categories: string[], departments = ['cross', ...categories]) => ({
  amplienceCategories: allOff(...categories),
  amplienceDepartments: allOff(...departments),
});

/** What sets a brand apart in every country. */
export const brandSettings: Record<Brand, StorefrontConfig> = {
  orvella: {
    theme: { themeName: 'ov_theme' },
    categoryName: 'OV 2.0',
    mediaLinks: social('orvella', 'orvella', 'orvella'),
    bestSellerView: on,
    amplienceConfig: pages(['beauty', 'home', 'school', 'fashionaccessories', 'homedecor', 'homefragrance']),
  },
  nimbra: {
    theme: { themeName: 'nb_theme' },
    categoryName: 'NB 2.0',
    mediaLinks: social('nimbra', 'nimbra', 'nimbra'),
    giftCard: { isEnable: true },
    strands: { ...recentlyViewed, messages: { youMayAlsoLike: { ar: 'قد يعجبك أيضا' } } },
    simplifiedPDPModule: on,
    defaultDepartment: { fallbackDepartment: '/department/maternity' },
    disallowedEventTypes: undefined,
    waysOfPaymentModule: off,
    amplienceConfig: pages(
      ['maternity', 'newborn', 'toddler', 'kids', 'baby', 'gifts', 'toys'],
      ['maternity', 'newborn', 'toddler', 'kids', 'baby', 'gifts', 'toys'],
    ),
  },
  dastrel: {
    theme: { themeName: 'ds_theme' },
    categoryName: 'DS 2.0',
    mediaLinks: social('DastrelME', 'DastrelME', 'dastrelme'),
    giftCard: { isEnable: true },
    monetate: { isMonetateFreeShippingPromoEnabled: true },
    strands: { ...recentlyViewed, dsStrandsShow: 'true' },
    regionDeliveryEstimate: '5-7',
    localizationString: { screenTitle: { home: { en: 'Dastrel', ar: 'داستريل' } } },
    isAlgoliaABTestEnabled: true,
    campaignTrackingConfiguration: { isShouldValidateTracking: false },
    amplienceConfig: {
      ...pages(['men', 'women', 'kids', 'beauty', 'homeandliving']),
      amplienceBrands: allOff('brasko', 'nimbra', 'tamsik', 'orvella', 'gaddro'),
    },
  },
  quillon: {
    theme: { themeName: 'ql_theme' },
    categoryName: 'QL 2.0',
    mediaLinks: social('QuillonStores', 'quillon_sa', 'quillon_ae', false),
    apiErrorMessages: {
      'No slot is available': {
        en: "We're sorry, we're unable to deliver your Quillon products at the moment. Check back later or continue shopping our other brands",
        ar: apiErrorMessages['torvane.quillon.delivery.error.message'].ar,
      },
    },
    monetate: { isMonetateFreeShippingPromoEnabled: true },
    strands: recentlyViewed,
    bestSellerView: on,
    displayBrandNameLogo: off,
    modularLookOverview: { en: 'Type : Modular Sofas', ar: 'النوع : أريكة وحدات' },
    isQuantityAutoConfig: false,
    defaultDepartment: { isStickyDepartmentEnabled: false, fallbackDepartment: '/department/bath' },
    disallowedEventTypes: undefined,
    waysOfPaymentModule: off,
    amplienceConfig: pages(
      ['bedroom', 'living', 'kids', 'diningandkitchen', 'decorandfurnishing', 'bath'],
      ['cross', 'bedroom', 'living', 'kids', 'diningandkitchen', 'decorandfurnishing', 'bathroom'],
    ),
  },
  brasko: {
    theme: { themeName: 'br_theme' },
    categoryName: 'BR 2.0',
    mediaLinks: social('BraskoGulf', 'askkarvel', 'braskome', false),
    strands: recentlyViewed,
    regionDeliveryEstimate: '5-7',
    simplifiedPDPModule: on,
    amplienceConfig: pages(['women', 'men', 'kids', 'travel', 'sports']),
  },
  // These four brands follow the settings of their nearest sibling.
  elphin: {
    theme: { themeName: 'nb_theme' },
    categoryName: 'EL 2.0',
    mediaLinks: social('elphin', 'elphin', 'elphin'),
    strands: recentlyViewed,
    defaultDepartment: { fallbackDepartment: '/department/maternity' },
  },
  tamsik: {
    theme: { themeName: 'tm_theme' },
    categoryName: 'TM 2.0',
    mediaLinks: social('tamsik', 'tamsik', 'tamsik'),
    strands: recentlyViewed,
    defaultDepartment: { fallbackDepartment: '/department/women' },
  },
  vorn: {
    theme: { themeName: 'vorn_theme' },
    categoryName: 'VORN 2.0',
    mediaLinks: social('vorn', 'vorn', 'vorn'),
    strands: recentlyViewed,
    defaultDepartment: { fallbackDepartment: '/department/women' },
  },
  karvel: {
    theme: { themeName: 'kv_theme' },
    categoryName: 'KV 2.0',
    mediaLinks: social('karvel', 'karvel', 'karvel'),
    strands: recentlyViewed,
  },
};
