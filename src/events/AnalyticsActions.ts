import { AnalyticsActionTypes } from './AnalyticsActionTypes';
import { AnalyticsCategories } from './AnalyticsCategories';
import { EventType } from './EventType';
import type { AnalyticsEvent, TrackingAction } from './TrackingAction';

const track = <P>(event: AnalyticsEvent<P>): TrackingAction<P> => ({
  type: AnalyticsActionTypes.TRACK_EVENT,
  payload: event,
});

/** The argument travels as it is. */
const whole =
  (type: EventType) =>
  <P>(payload: P) =>
    track({ type, payload });

/** Only the named fields of the argument travel. */
const fields =
  <K extends string>(type: EventType, ...names: readonly K[]) =>
  (record: { readonly [name in K]?: unknown }) =>
    track({ type, payload: pick(record, names) });

const pick = <K extends string>(record: { readonly [name in K]?: unknown }, names: readonly K[]) =>
  Object.fromEntries(names.map((name) => [name, record[name]])) as { readonly [name in K]?: unknown };

const banner =
  (type: EventType) =>
  <P>(payload: P) =>
    track({ type, payload, category: AnalyticsCategories.Categories.productRailAndBanners });

const generic = ['event', 'eventAction', 'eventLabel'] as const;

export const AnalyticsActions = {
  trackScreenName: fields(EventType.OpenScreen, 'ga', 'cs'),
  trackAddToCart: fields(EventType.AddToCart, 'product', 'quantity'),
  trackRemoveFromCart: (entry: unknown) => track({ type: EventType.RemoveFromCart, payload: { entry } }),
  trackAddToWishlist: fields(EventType.AddToWishlist, 'product', 'productCode'),
  trackCategoryClick: fields(EventType.CategoryClick, 'category'),
  trackInitiateCheckout: fields(EventType.InitiateCheckout, 'cart', 'hasPaymentInfo'),
  trackProductView: fields(EventType.ProductView, 'previousScreenName', 'product'),
  trackProductRecommendationClick: whole(EventType.ProductRecommendationClick),
  trackProductSearch: (searchString: string, isSuccess = true) =>
    track({ type: EventType.ProductSearch, payload: { searchString, isSuccess } }),
  trackProductList: whole(EventType.ProductList),
  trackPurchase: fields(EventType.Purchase, 'order', 'appliedVouchers'),
  trackSignIn: fields(EventType.SignIn, 'type', 'profile'),
  trackSignOut: () => track({ type: EventType.SignOut }),
  trackSignUp: fields(EventType.SignUp, 'type', 'profile'),
  trackSubCategoryClick: fields(EventType.SubCategoryClick, 'category'),
  trackBannerAndProductCarouselClick: banner(EventType.bannerClicked),
  trackApiError: whole(EventType.apiError),
  trackRemoveFromWishlist: whole(EventType.RemoveFromWishList),
  trackBasketViewed: (cart: unknown) =>
    track({ type: EventType.BasketViewed, payload: { cart, hasPaymentInfo: false } }),
  trackShipping: fields(EventType.Shipping, 'details', 'cart'),
  trackBilling: fields(EventType.Billing, 'paymentMode', 'billingDetails'),
  trackPayment: fields(EventType.Payment, 'order', 'appliedVouchers'),
  trackAppLaunch: () => track({ type: EventType.AppLaunched, payload: {} }),
  trackSearch: whole(EventType.search),
  trackCancelOrReturn: whole(EventType.CancelOrReturn),
  trackProductOutOfStock: whole(EventType.productOutOfStock),
  trackCheckoutOption: whole(EventType.CheckoutOption),
  trackCheckoutFlow: whole(EventType.CheckoutFlow),
  trackBannerViewed: banner(EventType.BannerViewed),
  trackUserID: fields(EventType.TrackUserID, 'value'),
  trackUserCountry: fields(EventType.TrackUserCountry, 'value'),
  trackUserLanguage: fields(EventType.TrackUserLanguage, 'value'),
  trackLoyaltyID: fields(EventType.TrackLoyaltyID, 'value'),
  trackEvent: fields(EventType.TrackEvent, ...generic),
  trackProductClicked: fields(EventType.TrackProductClick, 'product', 'position', 'fromComponentID'),
  trackProductImpressions: whole(EventType.TrackProductImpressions),
  setCustomDimension: fields(EventType.SetCustomDimension, 'key', 'value'),
  trackAppStore: fields(EventType.TrackAppStore, 'value'),
  trackAPIErrors: whole(EventType.PostHogTrackAPIError),
  trackApiResponseTime: whole(EventType.TrackAPIResponseDuration),
  trackVeloraStatusEvent: whole(EventType.TrackVeloraAccountStatus),
  trackCouponUseHere: whole(EventType.TrackCouponUseHereClick),
  trackCouponApplied: whole(EventType.TrackCouponApplyClick),
  trackConfigFallbackSuccess: () => track({ type: EventType.TrackConfigRecovery }),
  trackConversionEvent: whole(EventType.TrackConversionEvent),
  trackAlgoliaClickEvent: whole(EventType.TrackAlgoliaClickEvent),
  trackInternalAPIError: whole(EventType.TrackInternalAPIError),
  trackMonetateImpressionEvent: (
    record: { readonly [name in (typeof generic)[number] | 'isGARequired' | 'isCSRequired']?: unknown },
  ): TrackingAction => ({
    type: AnalyticsActionTypes.TRACK_MONETATE_EVENT,
    payload: {
      type: EventType.TrackEvent,
      payload: pick(record, [...generic, 'isGARequired', 'isCSRequired']),
    },
  }),
};
