import { ConfigHelper } from '#/config/ConfigHelper';
import { SearchProduct } from '#/features/search/models/SearchProduct';
import { DateFormats, DateUtil } from '#/i18n/DateUtil';
import { CMSProductRail } from '#/models/CMSProductRail';
import type { Profile } from '#/models/Profile';
import { deviceInfo } from '#/platform/device/deviceInfo';
import { sdks } from '#/platform/vendors/sdks';
import type { Attribute } from '#/platform/vendors/VendorSdks';
import { PlatformUtils } from '#/utils/PlatformUtils';
import type { EventPayloads } from '../EventPayloads';
import { tracker } from '../tracker';
import * as checkout from './checkoutAttributes';
import { MoEngageEventNames as Names } from './MoEngageEventNames';
import * as products from './productAttributes';

const { marketing } = sdks;

/** Missing values are left out. `dateName` names the attribute that holds today's date, in English. */
function track(
  name: string,
  attributes: Readonly<Record<string, Attribute | undefined>> = {},
  dateName?: string,
): void {
  const given = Object.entries(attributes).filter(([, value]) => value !== undefined && value !== null);
  marketing.track(name, {
    general: Object.fromEntries(given) as Record<string, Attribute>,
    dates: dateName ? { [dateName]: DateUtil.currentDate(DateFormats.DDMMMYYYY, false) } : {},
  });
}

const modes: Readonly<Record<string, string>> = { facebook: 'Facebook', apple: 'Apple' };

function getUserDetailsForLoginResisterEvent(
  { profile, type }: EventPayloads['sign-in'],
  isRegistration: boolean,
) {
  const mode = modes[type] ?? 'Direct';
  return {
    'Mobile Number': profile.mobileNumber,
    Customer_ID: profile.uid,
    Email: profile.uid,
    name: profile.name,
    ...(isRegistration
      ? {
          Gender: profile.gender,
          Country: ConfigHelper.getCountryCode(),
          Language: ConfigHelper.getLanguage(),
          Registration_mode: mode,
        }
      : { Login_mode: mode }),
  };
}

function setUserInfo(profile: Profile): void {
  marketing.setUser('uniqueId', profile.uid);
  marketing.setUser('userName', profile.fullName);
  marketing.setUser('firstName', profile.firstName);
  marketing.setUser('lastName', profile.lastName);
  marketing.setUser('email', profile.uid);
  marketing.setUser('gender', profile.gender);
  marketing.setUser('mobileNumber', profile.mobileNumber);
}

const signedIn = (name: string) => (payload: EventPayloads['sign-in']) => {
  track(name, getUserDetailsForLoginResisterEvent(payload, name === Names.eventRegistration));
  setUserInfo(payload.profile);
};

const categoryOpened =
  (name: string) =>
  ({ category }: EventPayloads['category-click']) =>
    track(name, { mo_category_name: category.title, mo_category_type: category.nodeType });

const favourite =
  (name: string) =>
  ({ product }: EventPayloads['add-to-wishlist']) =>
    product &&
    track(
      name,
      product instanceof SearchProduct
        ? products.getMoAnalyticsParamForSearchProduct(product)
        : products.getMoAnalyticsParamForProduct(product),
    );

/** Marketing automation: what its campaigns know of the shopper. */
export const MoengageTracker = tracker({
  failure: 'Failed to track  event',
  events: {
    appLaunch() {
      marketing.setAttribute('COUNTRY_CODE', ConfigHelper.getCountryCode());
      marketing.setAttribute('LANG_CODE', ConfigHelper.getLanguage());
      track('App_open', {
        mo_app: deviceInfo.appName || ConfigHelper.getConceptName(),
        mo_platform: PlatformUtils.isIOS() ? 'iOS' : 'Android',
      });
    },
    'sign-in': signedIn(Names.eventLogin),
    'sign-up': signedIn(Names.eventRegistration),
    'sign-out': () => marketing.logout(),

    'category-click': categoryOpened(Names.eventCategoryView),
    'sub-category-click': categoryOpened(Names.eventSubCategoryClicked),
    'banner-clicked': ({ name }) => name && track(Names.clickBanner, { 'Banner title': name }),
    'product-search': ({ searchString, isSuccess }) =>
      track(Names.eventSearch, {
        mo_concept: ConfigHelper.getConceptName(),
        mo_search: searchString,
        mo_success: isSuccess,
        category: '',
      }),
    'product-view': ({ product }) =>
      track(Names.eventContentView, products.getMoAnalyticsParamForProduct(product)),
    'add-to-wishlist': favourite(Names.eventAddToWishList),
    'remove-from-wishlist': favourite(Names.eventRemoveFromWishList),

    'add-to-cart': ({ product, quantity }) =>
      product instanceof CMSProductRail &&
      track(Names.eventAddToCart, products.getMoAnalyticsParamForProduct(product, quantity)),
    'remove-from-cart': ({ entry }) =>
      track(Names.eventRemoveFromCart, products.trackRemoveFromCartTrackingParams(entry), 'mo_prod_date'),
    'basket-Viewed': ({ cart }) =>
      cart && track(Names.eventBasketViewed, checkout.getParmsForBasketViewed(cart)),
    TrackCouponUseHereClick: ({ cart, from }) =>
      cart &&
      track(
        from === 'basket' ? Names.basketCouponUseHereEvent : Names.checkoutCouponUseHereEvent,
        checkout.couponAttributes(cart),
        'Date',
      ),
    TrackCouponApplyClick: ({ cart, from, code, status }) =>
      cart &&
      code &&
      status &&
      track(
        from === 'basket' ? Names.basketCouponApplyEvent : Names.checkoutCouponApplyEvent,
        { ...checkout.couponAttributes(cart), 'Coupon Code': code, Status: status },
        'Date',
      ),
    shipping: ({ cart, details }) =>
      track(
        Names.eventShipping,
        cart ? checkout.getParmsForShippingEvent(cart) : checkout.getParmsForShippingBuyNowEvent(details),
      ),
    billing: ({ paymentMode, billingDetails }) =>
      track(Names.eventBilling, checkout.getParmsForBillingEvent(paymentMode, billingDetails)),
    payment: ({ order, appliedVouchers }) =>
      track(Names.eventPaymentStatus, checkout.getParmsForPaymentEvent(order, appliedVouchers)),
    purchase: ({ order, appliedVouchers }) =>
      track(Names.eventPurchase, checkout.getParamsForPurchaseEvent(order, appliedVouchers)),
  },
});
