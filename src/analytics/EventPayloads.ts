import type { CommercePayloads } from '#/events/CommercePayloads';
import type { Cart } from '#/features/cart/models/Cart';
import type { Entries } from '#/features/cart/models/Entries';
import type { Voucher } from '#/features/cart/models/Voucher';
import type { Order } from '#/features/order/models/Order';
import type { SearchProduct } from '#/features/search/models/SearchProduct';
import type { TransportFailure } from '#/http/HttpTransport';
import type { CMSProductRail } from '#/models/CMSProductRail';
import type { Profile } from '#/models/Profile';

export type ShownProduct = CMSProductRail | SearchProduct;

type SignedIn = { type: string; profile: Profile };
type Favourite = { productCode: string; product?: ShownProduct };
type Products = { products: readonly ShownProduct[]; currentIndex: number; listName?: string };
type PlacedOrder = { order: Order; appliedVouchers?: readonly Voucher[] };
type Category = { category: { title: string; nodeType: string } };
type Promotion = { name?: string };
type Value = { value: string };
type Coupon = { cart: Cart; from: string; code?: string; status?: string };

/** What each kind of event carries by the time it reaches a tracker. */
export interface EventPayloads {
  OpenScreen: { ga?: string; cs?: string };
  PostHogTrackScreen: { ga?: string };
  appLaunch: object;
  track_event: { event: string; eventAction?: string; eventLabel?: string };
  trackCampaigns: Readonly<Record<string, string>>;

  'sign-in': SignedIn;
  'sign-up': SignedIn;
  'sign-out': undefined;
  track_user_id: Value;
  track_loyalty_id: Value;
  track_user_country: Value;
  track_user_language: Value;
  trackAppStore: Value;
  setCustomDimension: Value & { key: string };
  TrackVeloraAccountStatus: { type: string; status: string; userEmail?: string; userName?: string };

  'banner-viewed': Promotion;
  'banner-clicked': Promotion;
  'category-click': Category;
  'sub-category-click': Category;
  search: string;
  'product-search': { searchString: string; isSuccess: boolean };
  TrackAlgoliaClickEvent: CommercePayloads['searchClick'];
  TrackConversionEvent: CommercePayloads['searchConversion'];
  'product-list': Products;
  trackProductImpression: Products;
  trackProductclick: { product: ShownProduct; position: number; fromComponentID?: string };
  'product-view': { product: CMSProductRail; previousScreenName?: string };
  'add-to-wishlist': Favourite;
  'remove-from-wishlist': Favourite;

  'add-to-cart': { product: CMSProductRail; quantity: number };
  'remove-from-cart': { entry: Entries };
  'basket-Viewed': { cart?: Cart };
  TrackCouponUseHereClick: Coupon;
  TrackCouponApplyClick: Coupon;
  'initiate-checkout': { cart: Cart; hasPaymentInfo: boolean };
  'checkout-flow': { step: number; entries?: readonly Entries[]; isFromBasket: boolean };
  'checkout-option': CommercePayloads['checkoutOption'];
  shipping: {
    cart?: Cart;
    details?: { tvgBillingPageData?: { selectedDeliverySpeed?: string; cart?: Cart } };
  };
  billing: { paymentMode: string; billingDetails?: { cart?: Cart } };
  payment: PlacedOrder;
  purchase: PlacedOrder;
  'cancel-or-return': { orderId: string; products: readonly Entries[] };

  'api-error': { endPoint?: string; errorCode: string; traceId: string; message?: string };
  'product-out-of-stock': CommercePayloads['outOfStock'];
  PostHogTrackAPIError: { apiError: TransportFailure; apiClientError: Error };
  TrackAPIResponseDuration: { endPoint: string; duration: number };
  TrackInternalAPIError: object;
  TrackConfigRecovery: undefined;
}
