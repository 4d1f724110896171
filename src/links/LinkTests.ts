import { ConfigHelper } from '#/config/ConfigHelper';
import { attributionHosts } from '#/config/deployment';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { StringUtils } from '#/utils/StringUtils';
import { withoutQuery } from '#/utils/withoutQuery';

/** The path of a category's landing page. */
export const categoryShopKeyword = '/shop-';

type Test = (url: string) => boolean;

const contains =
  (...parts: readonly string[]): Test =>
  (url) =>
    parts.some((part) => url.includes(part));

const siblingApps = contains('tvorvella', 'tvtamsikae', 'tvbraskoae', ...attributionHosts);

/** The brands that the multi-brand store gives a page of their own. */
const landingBrands = ['nimbra', 'tamsik', 'orvella', 'brasko', 'elphin', 'gaddro'];

const isBuyPage: Test = (url) => /buy-.*html$/.test(withoutQuery(url));
const isGiftCardProductUrl: Test = (url) => isBuyPage(url) && withoutQuery(url).includes('egiftcard-');
const isSEOProductURL: Test = (url) => isBuyPage(url) && !isGiftCardProductUrl(url);

/** What an address of the storefront, or a link in one of its pages, stands for. The tests overlap: order matters. */
export const LinkTests = {
  isSEOProductURL,
  isProductUrl: (url) => isSEOProductURL(url) || url.includes('/p/'),
  isGiftCardProductUrl,
  isGiftCardURL: isGiftCardProductUrl,
  isProductSearchUrl: contains('/c/', '/b/', '/search', categoryShopKeyword),
  isDepartmentUrl: contains('/department/'),
  isNotificationCentreUrl: contains('/notificationCentre'),
  isNotificationSettingsUrl: contains('/notificationSettings'),
  isOffersPageUrl: contains('/offers'),
  isBrandPageUrl: contains('/brand/'),
  isStoreLocatorPageUrl: contains('/storelocator', '/store_locator', '/store-locator'),
  isHelpShippingUrl: contains('/helpShipping'),
  isLoyaltyUrl: contains('/my-account/loyalty'),
  isInHouseLandingUrl: contains('/static/'),
  isModularLandingUrl: contains('/modular/'),
  isBasketPageUrl: contains('/cart', '/basket'),
  isWishlistUrl: contains('/wishlist'),
  IsCheckoutUrl: contains('/quickCheckout/'),
  isNpsCaptureReturnUrl: contains('/nps/captureRating'),
  isLoginUrl: (url) => url.endsWith('/login'),
  isResetPasswordUrl: (url) =>
    url.includes('/login/pw/change') && ConfigHelper.shouldEnableResetPasswordNativeFlow(),

  isTalkToUsUrl: contains('tel:'),
  isWriteToUsUrl: contains('mailto:'),
  isContactUsUrl: contains('twitter', 'm.facebook.com'),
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
    (link.includes('q=concept') || landingBrands.includes(link.replace('/department/', ''))),
} satisfies Readonly<Record<string, Test>>;
