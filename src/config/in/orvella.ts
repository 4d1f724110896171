/*
 * Builds the storefront record for one brand in India as a single literal, without a country-level
 * builder like the ones that the Kuwait, Oman and Qatar records pass through. A call first works
 * out the shop's addresses and the slot helpers, then fills in the home and department pages for
 * each platform beside shared messages and deployment values. The platforms differ in their
 * allowed slots and web component links, while payment modes, tag manager and social sign-in hand
 * one value to onBoth. The literal is evaluated again on each call, so the caller decides how
 * often the record is built.
 */
import {
  analyticsTracker,
  blocksOrigin,
  customerCare,
  helpOrigin,
  mapDirections,
  recommendationKeys,
  searchApplications,
  shopDomain,
  shopOrigin,
  tagManager,
  videoKey,
} from '../deployment';
import type { StorefrontConfig } from '../StorefrontConfig';
import { appleSignInErrorMessages } from '../shared/appleSignInErrorMessages';
import { backendAddresses } from '../shared/backendAddresses';
import { byLanguage } from '../shared/byLanguage';
import { onBoth } from '../shared/onBoth';
import { slotLists } from '../shared/slots';
import { apiErrorMessages, badgeColorMap, globalMessages } from './messages';

// India has one language and one brand, so nearly every value is plain and the record stands on its own.
export const orvella = (): StorefrontConfig => {
  // The same origin goes into hostName, htmlDomainName and the backend addresses, so these agree.
  // The domain is separate because the deep link prefix starts with it and then adds /in/ and the
  // language.
  const origin = shopOrigin('orvella', 'in');
  const domain = shopDomain('orvella', 'in');
  const modes = ['PAYPAL', 'CREDIT_CARD', 'COD_PAYMENT_MODE', 'DEBIT_CARD', 'NET_BANKING', 'WALLET', 'EMI'];
  const slots = slotLists('orvellain');

  // Gives one banner, two carousels and then the centre row slot repeated as often as centres
  // says. For 'men' and 2 the list has five entries, and the last two are the same name; with 0 it
  // would end after the carousels.
  const department = (word: string, centres: number) => {
    // The slot names continue this prefix with Page in the banner and centre rows but with page-
    // in the carousels, so the case of that letter is part of each name.
    const page = `orvellain-${word}-department`;
    return [
      `${page}PageRotatingBannerSlot`,
      `${page}page-productCarousal1Slot`,
      `${page}page-productCarousal2Slot`,
      ...Array<string>(centres).fill(`${page}PageCentreRowBannerSlot`),
    ];
  };
  // Turns each word into a key such as menDepartmentPage. The mquesko-women entry is written out
  // because its key and its slot word differ, and it keeps one centre row whatever the caller
  // passes. The offers are spread last, so they win if a key occurs twice.
  const departments = (words: string[], centres: number) => ({
    ...Object.fromEntries(words.map((word) => [`${word}DepartmentPage`, department(word, centres)])),
    'mquesko-womenDepartmentPage': department('quesko-women', 1),
    ...slots.offers,
  });
  // Both platforms start from these eight words. iOS adds 'teens' and asks for two centre rows, so
  // its department lists have five entries where those of Android have four.
  const words = ['men', 'women', 'shoes', 'home', 'accessories', 'boys', 'girls', 'beauty'];

  return {
    lastChangedOn: '10-02-2020',
    hostName: origin,
    domainName: domain,
    baseVersion: '/v2/',
    ...backendAddresses(origin, 'in'),
    googleMapsUrl: mapDirections,
    algolia: {
      ...searchApplications.one,
      indexPrefix: 'prod_omp_india',
      productIndex: 'prod_omp_india_orvella_Product',
      categoryIndex: 'prod_omp_india_orvella_Category',
    },
    allowedSlots: {
      ios: {
        homepage: slots.home(
          'TVGOrvellaPageTopLinksSlot Banner TVGorvellaPageNavigationMenuSlot HomePage-USP-Message A B C D E HomePage_WebContent_iPhone',
        ),
        ...departments([...words, 'teens'], 2),
      },
      android: {
        homepage: slots.home(
          'Banner HomePage-USP-Message TVGCarouselTextComponent A B C D E TVGStrandsComponent TVGWebPageComponent',
        ),
        ...departments(words, 1),
      },
    },
    currencyISO: '₹',
    isEmiFeatureEnabled: true,
    supportedPaymentModes: onBoth(modes),
    customerCare: customerCare('orvella', 'in'),
    thankYouPageReferralLearnMore: '',
    htmlDomainName: origin,
    appleSignInErrorMessages,
    homeMessages: [
      { message: 'Free shipping on orders above ₹ 999', image: 'shipping' },
      { message: 'No Additional Taxes: You Pay What You See', image: 'clickcollect' },
    ],
    helpCentreURLFormat: `${helpOrigin('orvella', 'in')}/`,
    clickCollectUrl: '/click-and-collect',
    badgeColorMap,
    globalMessages,
    apiErrorMessages,
    offerMessage: { appliedofferAb: 'OFFER CLAIMED', missedofferAb: 'OFFERS FOR YOU' },
    giftCard: {
      NumLength: '16',
      PwdLength: '6',
      navigationData: '/gift-card',
      newFlag: false,
      isEnable: false,
    },
    mediaLinks: {
      fbLink: { isEnabled: true, link: 'https://www.facebook.com/orvellastores' },
      twitterLink: { isEnabled: true, link: 'https://twitter.com/Orvella_Store' },
      instaLink: { isEnabled: false, link: 'https://www.instagram.com/karvelindia/' },
    },
    strands: {
      apiKey: recommendationKeys.india,
      homeTitle: 'Recently Viewed',
      messages: { youMayAlsoLike: 'You may also like', customerAlsoViewed: 'Customers also viewed' },
      templates: {
        basket: 'ORVELLA_CART-2',
        home: 'ORVELLA_HOME-4',
        youMayLikeTPL: 'ORVELLA_PROD-3',
        thankYou: 'ORVELLA_PROD-3',
        thankyouAnonymous: 'ORVELLA_CONF-1',
        customerTPL: 'ORVELLA_PROD-2',
      },
    },
    firstDigitOfPhoneNumber: [],
    youTubeApiKey: videoKey,
    saveUndoTimer: 1000,
    removeUndoTimer: 1000,
    sameDayDelivery: { isEnable: false },
    staticUrls: {
      webComponent: {
        ios: { isVisible: false, link: `${blocksOrigin('orvella')}/sites/default/files/mobile/blocks.html` },
        android: {
          isVisible: false,
          link: `${blocksOrigin('orvella')}/sites/default/files/mobile/blocks_android.html`,
        },
      },
    },
    regionDeliveryEstimate: '2-4',
    pincodeDeliveryEstimate: '2-3',
    nextDayDelivery: { en: 'Next business day', ar: 'يوم العمل التالي' },
    twoDaysDelivery: { en: '2-4 business days', ar: 'يومان إلى ثلاثة أيام عمل' },
    overwriteDeliveryProposition: false,
    gtm: { isEnabled: onBoth(true), containerId: tagManager },
    appleSignIn: { isEnabled: true },
    faceBook: onBoth({ isSignInEnabled: true, isSignUpEnabled: true }),
    localizationString: {},
    notificationCenterDeepLinkUrlPrefix: byLanguage((l) => `${domain}/in/${l}`),
    contentSquare: { isEnabled: true, isDebugModeOn: false },
    ga: { trackerId: analyticsTracker },
    bestSellerView: { isEnabled: false },
    cartWishListFeature: { productsPerLoad_cart: 5, productsPerLoad_favourites: 10, maxProductsInCart: 20 },
    isCharityDonationEnabled: false,
  };
};
