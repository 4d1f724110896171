import { findBrand } from '#/config/brands';
import { ConfigHelper } from '#/config/ConfigHelper';
import { attributionHosts } from '#/config/deployment';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { StringUtils } from '#/utils/StringUtils';
import { withoutQuery } from '#/utils/withoutQuery';
import { shopPath } from './shopPath';

/** The path of a category's landing page. */
export const categoryShopKeyword = '/shop-';

type Test = (url: string) => boolean;

const contains =
  (...parts: readonly string[]): Test =>
  (url) =>
    parts.some((part) => url.includes(part));

/** Words of the shop's paths. One with a slash at both ends is a whole step, any other begins one. */
export const inPath =
  (...words: readonly string[]): Test =>
  (url) => {
    const path = shopPath(url);
    return words.some((word) => path.includes(word));
  };

const siblingApps = contains('tvorvella', 'tvtamsikae', 'tvbraskoae', ...attributionHosts);

const isBuyPage: Test = (url) => /(^|\/)buy-.*html$/.test(withoutQuery(shopPath(url)));
const isGiftCardProductUrl: Test = (url) => isBuyPage(url) && shopPath(url).includes('egiftcard-');
const isSEOProductURL: Test = (url) => isBuyPage(url) && !isGiftCardProductUrl(url);
const isNewPasswordUrl = inPath('/login/pw/change');

/** What an address of the storefront, or a link in one of its pages, stands for. The tests overlap: order matters. */
export const LinkTests = {
  isSEOProductURL,
  isProductUrl: (url) => isSEOProductURL(url) || inPath('/p/')(url),
  isGiftCardProductUrl,
  isGiftCardURL: isGiftCardProductUrl,
  isProductSearchUrl: inPath('/c/', '/b/', '/search', categoryShopKeyword),
  isDepartmentUrl: inPath('/department/'),
  isNotificationCentreUrl: inPath('/notificationCentre'),
  isNotificationSettingsUrl: inPath('/notificationSettings'),
  isOffersPageUrl: inPath('/offers'),
  isBrandPageUrl: inPath('/brand/'),
  isStoreLocatorPageUrl: inPath('/storelocator', '/store_locator', '/store-locator'),
  isHelpShippingUrl: inPath('/helpShipping'),
  isLoyaltyUrl: inPath('/my-account/loyalty'),
  isInHouseLandingUrl: inPath('/static/'),
  isModularLandingUrl: inPath('/modular/'),
  isBasketPageUrl: (url) => /\/(cart|basket)(\/|$)/.test(withoutQuery(shopPath(url))),
  isWishlistUrl: inPath('/wishlist'),
  IsCheckoutUrl: inPath('/quickCheckout/'),
  isNpsCaptureReturnUrl: inPath('/nps/captureRating'),
  isLoginUrl: (url) => withoutQuery(shopPath(url)).endsWith('/login'),
  isNewPasswordUrl,
  /** The same where the app has a screen for it. */
  isResetPasswordUrl: (url) => isNewPasswordUrl(url) && ConfigHelper.shouldEnableResetPasswordNativeFlow(),

  isTalkToUsUrl: (url) => /^\s*tel:/i.test(url),
  isWriteToUsUrl: contains('mailto:'),
  isContactUsUrl: contains('twitter', 'm.facebook.com'),
  /** Of the networks whose apps open an account by its name. A post, a search or a tag names none. */
  isSocialProfileUrl: (url) =>
    /^https?:\/\/(?:\w+\.)?(?:twitter|instagram)\.com\/[\w.]+\/?(?:\?lang=\w+)?\s*$/i.test(url),
  isWhatsAppURL: (url) => /^https?:\/\/(wa\.me|api\.whatsapp\.com)\//.test(url),
  /** A link that a sibling brand's app answers to. */
  isDeepLinkSchema: (url) => url.includes('https') && siblingApps(url),

  isBlogUrl: contains('blog'),
  isVantorPlusBlogUrl: contains('vantor'),
  isVeloraBlogUrl: contains('velora'),
  isBasicsBlogUrl: (url) => url.includes('https') && url.includes('basics'),
  isDisneyUrl: (url) => url.includes('https') && url.includes('disney'),
  isYoutubeUrl: contains('youtube'),

  /** What Facebook's sign-in sends back to the app. */
  isFacebookLoginCallBackURL: (url) => url.startsWith('fb'),
  /** The link was tapped in the Facebook app. */
  isFacebookAppDeepLinkURL(url) {
    try {
      const data = JSON.parse(String(StringUtils.queryParamsFromURL(url).al_applink_data));
      return String(data.referer_app_link.app_name).toLowerCase() === 'facebook';
    } catch {
      return false;
    }
  },
  shouldExtractURLFromUTMSource: (url) =>
    PlatformUtils.isIOS() && url.includes('&utm_source') && url.includes('www'),

  shouldNavigateToConceptLandingScreen: (link) =>
    ConfigHelper.isConceptDastrel() &&
    (link.includes('q=concept') ||
      findBrand(withoutQuery(link).replace('/department/', ''))?.isSoldByDastrel === true),
} satisfies Readonly<Record<string, Test>>;
