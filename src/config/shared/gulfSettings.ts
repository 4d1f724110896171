/*
 * Builds the base record of a Gulf storefront from fixed defaults, values of the deployment module
 * and a few parts worked out from the brand, such as the personalisation channel, the home
 * template name, the web component links and the suppressed events. Records like those of
 * brandSettings use the same keys, so combine can lay them over this one and change single
 * members. Each call makes a new outer record, yet the switches, the address titles and the
 * imported message tables inside it are shared between calls. Change them through combine, which
 * copies, and not in place.
 */
import type { Brand } from '../brands';
import {
  analyticsTracker,
  blocksOrigin,
  contentHub,
  mapsKey,
  paymentImages,
  personalisationChannel,
  recommendationKeys,
  tagManager,
  videoKey,
} from '../deployment';
import type { StorefrontConfig } from '../StorefrontConfig';
import { apiErrorMessages } from './apiErrorMessages';
import { onBoth } from './onBoth';
import { paymentErrorMessage } from './paymentErrorMessage';
import { suppressedEvents } from './suppressedEvents';

/**
 * The same object stands under several keys, from appleSignIn to waysOfPaymentModule, so a write
 * through one of them would change the others too.
 */
const on = { isEnabled: true };
/**
 * A feature that is off is still listed, which shows its key and shape. A later layer in combine
 * then needs only isEnabled: true, as brandSettings has for the bestSellerView of orvella and
 * quillon.
 */
const off = { isEnabled: false };

/**
 * Exported so that other records can reuse the same labels. The star at the end is part of each
 * text. The hints in addressPlaceHolder follow the same split, a tower for the first line and "6th
 * floor, apt 602" for the second, so change labels and hints together.
 */
export const addressTitle = {
  addressLine1Title: { en: 'Building Name/Villa No.*', ar: 'اسم البناء/رقم الفيلا*' },
  addressLine2Title: { en: 'Floor, Apartment No.*', ar: 'رقم الطابق، الشقة*' },
};

/** What every Gulf storefront starts from. A text "true" and a boolean true are read differently: keep each. */
export const gulfSettings = (brand: Brand): StorefrontConfig => ({
  apiErrorMessages,
  paymentErrorMessage,
  offerMessage: {
    appliedofferAb: { en: 'OFFER CLAIMED', ar: 'العرض المستحق' },
    missedofferAb: { en: 'OFFERS FOR YOU', ar: 'عروض لك' },
  },
  giftCard: {
    NumLength: '25',
    PwdLength: '4',
    navigationData: '/gift-card',
    newFlag: false,
    isEnable: false,
  },
  monetate: {
    isMonetateFreeShippingPromoEnabled: false,
    isMonetateEnabled: 'true',
    isMonetateRecommendationsEnabled: 'true',
    isOfferStripEnabled: 'true',
    channelId: personalisationChannel(brand),
    isMonetateCartPageCtaEnabled: true,
    isSimplifiedAreaSelectorEnabled: true,
  },
  strands: {
    apiKey: { en: recommendationKeys.gulf, ar: recommendationKeys.gulf },
    homeTitle: { en: 'Most Popular', ar: 'الأكثر شهرة' },
    dsStrandsShow: 'false',
    messages: {
      youMayAlsoLike: { en: 'You may also like', ar: 'قد يعجبك أيضاً' },
      customerAlsoViewed: { en: 'Customers also viewed', ar: 'منتجاتٌ أخرى أثارت اهتمام العملاء' },
      similarProducts: { en: 'Similar Products', ar: 'منتجات مماثلة' },
    },
    templates: {
      preBasket1: '',
      preBasket2: '',
      basket: '',
      home: `${brand.toUpperCase()}_HOME-4`,
      youMayLikeTPL: '',
      thankYou: '',
      thankyouAnonymous: '',
      customerTPL: '',
    },
  },
  youTubeApiKey: videoKey,
  saveUndoTimer: 1000,
  removeUndoTimer: 1000,
  sameDayDelivery: {
    isEnable: true,
    SDDTitle: { en: 'Same Day Delivery', ar: 'التوصيل في نفس اليوم' },
    StandardDeliveryTitle: { en: 'Standard Delivery', ar: 'التوصيل العادي' },
    SDDDescription: { en: 'Get your order delivered today.', ar: 'استلم طلبك اليوم' },
    standardDeliveryDescription: { en: 'Delivered within deliveryDays', ar: 'deliveryDays أيام عمل' },
  },
  staticUrls: {
    webComponent: {
      ios: blocks(brand, 'iOS'),
      android: blocks(brand, 'android'),
    },
  },
  regionDeliveryEstimate: '2-4',
  pincodeDeliveryEstimate: '2-3',
  nextDayDelivery: { en: 'Next business day', ar: 'يوم العمل التالي' },
  twoDaysDelivery: { en: '2-4 business days', ar: 'يومان إلى ثلاثة أيام عمل' },
  overwriteDeliveryProposition: false,
  gtm: {
    isEnabled: onBoth(true),
    containerId: {
      ios: { en: tagManager.ios, ar: tagManager.ios },
      android: { en: tagManager.android, ar: tagManager.android },
    },
  },
  ga: { trackerId: analyticsTracker },
  appleSignIn: on,
  faceBook: onBoth({ isSignInEnabled: true, isSignUpEnabled: true }),
  isDeliveryEstimateParamEnabled: true,
  contentSquare: { isEnabled: true, isDebugModeOn: false },
  profileLoyaltyChanges: onBoth({ enabled: true }),
  veloraPopupFlowChanges: onBoth({ enabled: false }),
  myAccountLoyaltyChanges: onBoth({ enabled: true }),
  enableVerifyOTPInSignUpCheckout: onBoth({ enabled: false }),
  enableVerifyOTPInSignInCheckout: onBoth({ enabled: false }),
  googleMaps: { apiKey: mapsKey },
  isFodelEnabled: false,
  bestSellerView: off,
  queueItEngineConfig: onBoth({
    clientId: 'torvanegroup',
    eventOrAlias: '',
    layoutName: '',
    arabicLang: 'ar-QA',
  }),
  shouldShowQueueItVirtualWaitingRoom: false,
  queueItPages: { ios: [], android: [] },
  simplifiedPDPModule: off,
  displayBrandNameLogo: on,
  posthogModule: on,
  shouldShowAddTobasketOnListingPage: on,
  shouldShowBrowsePromotionOnATCOnPLP: on,
  searchHeader: on,
  amplienceConfig: {
    isAmplienceEnabled: false,
    isAmplienceOnboardingEnabled: false,
    isAmplienceDeptListEnabled: false,
    isAmplienceCateListEnabled: false,
    isAmplienceDepartmentEnabled: false,
    isAmplienceCategoriesEnabled: false,
    amplienceURL: contentHub(brand),
  },
  isSEOProductURLEnabled: false,
  isVideoBannerEnabled: false,
  defaultDepartment: {
    isStickyDepartmentEnabled: true,
    stickyDepartmentTimestamp: 31_556_952_000,
    fallbackDepartment: '/department/cross',
  },
  cartWishListFeature: { productsPerLoad_cart: 5, productsPerLoad_favourites: 10, maxProductsInCart: 20 },
  isAmexEnabled: true,
  disallowedEventActions: suppressedEvents[brand],
  disallowedEventTypes: ['product-list', 'banner-viewed'],
  emptySlot: ['PDP', 'PLP', 'PREBASKET'],
  isAlgoliaABTestEnabled: false,
  addressTitle,
  addressPlaceHolder: {
    addressLine1PlaceHolder: { en: 'e.g Bay central west tower', ar: 'مثال: برج باي سنترال وست' },
    addressLine2PlaceHolder: { en: 'e.g 6th floor, apt 602', ar: 'مثال: الطابق 6، شقة 602' },
  },
  paymentLogos: { visa: `${paymentImages}/visa.png` },
  isProductVariantPLPEnabled: true,
  isVisualNavigationEnabled: true,
  isPercentagePromotionDisabled: false,
  isPLPAvgReviewsEnabled: false,
  isRatingAndReviewOverlayEnabled: true,
  waysOfPaymentModule: on,
  gifBanner: { ios: { enabled: true }, android: { enabled: false } },
  modularFurniture: { isDisclaimerEnabled: false },
});

/**
 * Stands below gulfSettings, which works because the name is only looked up when gulfSettings is
 * called. A call made before this module has finished loading would throw, since a const cannot be
 * read before its line has run.
 */
const blocks = (brand: Brand, platform: string) => {
  // The address stops before the file extension so that both languages can build on it. The
  // platform goes into the file name exactly as passed, and the callers write 'iOS' and 'android',
  // so the letter case matters.
  const page = `${blocksOrigin(brand)}/sites/ecomm/files/mobile/blocks_${platform}`;
  // For 'iOS' the files are blocks_iOS.html in English and blocks_iOS_ar.html in Arabic. The links
  // are filled in although isVisible is false, so a later layer can show the component by setting
  // that one flag.
  return { isVisible: false, link: { en: `${page}.html`, ar: `${page}_ar.html` } };
};
