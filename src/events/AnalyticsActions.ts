/*
 * Builds plain action objects that describe analytics events; nothing is sent from here. Four
 * factories take an event type while the module loads and return the creator that callers use
 * later. They differ in whether the argument travels whole, cut down to named fields, or with a
 * category. They all end in `track`, which puts the event under the action's `payload`, so the
 * event's own data lies at `payload.payload`. `trackMonetateImpressionEvent` builds the same
 * nesting by hand, because its outer action type differs.
 */
import { AnalyticsActionTypes } from './AnalyticsActionTypes';
import { AnalyticsCategories } from './AnalyticsCategories';
import type { CommercePayloads, TrackedCart, TrackedEntry } from './CommercePayloads';
import { EventType } from './EventType';
import type { AnalyticsEvent, TrackingAction } from './TrackingAction';

/**
 * The two `type` fields mean different things: the outer one routes the action, the inner one
 * names the event. `trackSearch(x)` gives `{ type: TRACK_EVENT, payload: { type: EventType.search,
 * payload: x } }`.
 */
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

/**
 * A named field that the record lacks still becomes a key, with the value undefined: `pick({ type:
 * 'email' }, ['type', 'profile'])` gives `{ type: 'email', profile: undefined }`. Fields that are
 * not named are dropped.
 */
const pick = <K extends string>(record: { readonly [name in K]?: unknown }, names: readonly K[]) =>
  Object.fromEntries(names.map((name) => [name, record[name]])) as { readonly [name in K]?: unknown };

/** An event of shopping: with names, only those fields of the argument travel. */
const commerce =
  <Kind extends keyof CommercePayloads>(
    type: EventType,
    ...names: readonly (keyof CommercePayloads[Kind] & string)[]
  ) =>
  (record: CommercePayloads[Kind]) =>
    track({ type, payload: (names.length > 0 ? pick(record, names) : record) as CommercePayloads[Kind] });

/**
 * Like `whole`, but the event also gets a category, which stands beside the payload and not inside
 * it.
 */
const banner =
  (type: EventType) =>
  <P>(payload: P) =>
    track({ type, payload, category: AnalyticsCategories.Categories.productRailAndBanners });

/**
 * `as const` keeps the three literal names; `trackMonetateImpressionEvent` derives the keys of its
 * parameter from them.
 */
const generic = ['event', 'eventAction', 'eventLabel'] as const;

/**
 * The factories run here, at load, so their constants have to be declared above. The kind given to
 * `commerce` makes the compiler check the field names against that payload. Where no names follow
 * the event type, the record travels whole, extra fields included.
 */
export const AnalyticsActions = {
  trackScreenName: fields(EventType.OpenScreen, 'ga', 'cs'),
  trackAddToCart: commerce<'addToCart'>(EventType.AddToCart, 'product', 'quantity'),
  // Takes the bare entry and wraps it, so readers find it at `payload.entry`.
  trackRemoveFromCart: (entry: TrackedEntry) => track({ type: EventType.RemoveFromCart, payload: { entry } }),
  trackAddToWishlist: commerce<'wishlistChange'>(EventType.AddToWishlist, 'product', 'productCode'),
  trackCategoryClick: fields(EventType.CategoryClick, 'category'),
  trackInitiateCheckout: commerce<'initiateCheckout'>(EventType.InitiateCheckout, 'cart', 'hasPaymentInfo'),
  trackProductView: commerce<'productView'>(EventType.ProductView, 'previousScreenName', 'product'),
  trackProductRecommendationClick: commerce<'recommendationClick'>(EventType.ProductRecommendationClick),
  // A call without the second argument, or with undefined, reports a successful search; a failed
  // one has to pass `false`.
  trackProductSearch: (searchString: string, isSuccess = true) =>
    track({ type: EventType.ProductSearch, payload: { searchString, isSuccess } }),
  trackProductList: commerce<'productList'>(EventType.ProductList),
  trackPurchase: commerce<'order'>(EventType.Purchase, 'order', 'appliedVouchers'),
  trackSignIn: fields(EventType.SignIn, 'type', 'profile'),
  // The event has no `payload` key at all, so a reader must allow for undefined.
  trackSignOut: () => track({ type: EventType.SignOut }),
  trackSignUp: fields(EventType.SignUp, 'type', 'profile'),
  trackSubCategoryClick: fields(EventType.SubCategoryClick, 'category'),
  trackBannerAndProductCarouselClick: banner(EventType.bannerClicked),
  trackApiError: whole(EventType.apiError),
  trackRemoveFromWishlist: commerce<'wishlistChange'>(EventType.RemoveFromWishList),
  // Gives the same two fields as `trackInitiateCheckout`, with `hasPaymentInfo` fixed to false.
  trackBasketViewed: (cart: TrackedCart) =>
    track({ type: EventType.BasketViewed, payload: { cart, hasPaymentInfo: false } }),
  trackShipping: commerce<'shipping'>(EventType.Shipping, 'details', 'cart'),
  trackBilling: commerce<'billing'>(EventType.Billing, 'paymentMode', 'billingDetails'),
  trackPayment: commerce<'order'>(EventType.Payment, 'order', 'appliedVouchers'),
  // Unlike `trackSignOut`, this one carries an empty object.
  trackAppLaunch: () => track({ type: EventType.AppLaunched, payload: {} }),
  trackSearch: whole(EventType.search),
  trackCancelOrReturn: commerce<'cancelOrReturn'>(EventType.CancelOrReturn),
  trackProductOutOfStock: commerce<'outOfStock'>(EventType.productOutOfStock),
  trackCheckoutOption: commerce<'checkoutOption'>(EventType.CheckoutOption),
  trackCheckoutFlow: commerce<'checkoutFlow'>(EventType.CheckoutFlow),
  trackBannerViewed: banner(EventType.BannerViewed),
  trackUserID: fields(EventType.TrackUserID, 'value'),
  trackUserCountry: fields(EventType.TrackUserCountry, 'value'),
  trackUserLanguage: fields(EventType.TrackUserLanguage, 'value'),
  trackLoyaltyID: fields(EventType.TrackLoyaltyID, 'value'),
  trackEvent: fields(EventType.TrackEvent, ...generic),
  trackProductClicked: commerce<'productClick'>(
    EventType.TrackProductClick,
    'product',
    'position',
    'fromComponentID',
  ),
  trackProductImpressions: commerce<'productList'>(EventType.TrackProductImpressions),
  setCustomDimension: fields(EventType.SetCustomDimension, 'key', 'value'),
  trackAppStore: fields(EventType.TrackAppStore, 'value'),
  trackAPIErrors: whole(EventType.PostHogTrackAPIError),
  trackApiResponseTime: whole(EventType.TrackAPIResponseDuration),
  trackVeloraStatusEvent: whole(EventType.TrackVeloraAccountStatus),
  trackCouponUseHere: commerce<'couponField'>(EventType.TrackCouponUseHereClick),
  trackCouponApplied: commerce<'couponApplied'>(EventType.TrackCouponApplyClick),
  trackConfigFallbackSuccess: () => track({ type: EventType.TrackConfigRecovery }),
  trackConversionEvent: commerce<'searchConversion'>(EventType.TrackConversionEvent),
  trackAlgoliaClickEvent: commerce<'searchClick'>(EventType.TrackAlgoliaClickEvent),
  trackInternalAPIError: whole(EventType.TrackInternalAPIError),
  // The inner event type is the one that `trackEvent` uses too; only the outer action type and the
  // two extra flags tell them apart.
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
