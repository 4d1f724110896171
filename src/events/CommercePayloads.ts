// What the trackers read of products, baskets and orders. The models lie above this room and fit by their shape.

interface Amount {
  readonly value: number;
  readonly currencyIso: string;
}
interface Named {
  readonly name: string;
}

/** The product on a line of a basket or an order. */
export interface TrackedLineProduct extends Named {
  readonly code: string;
  readonly colorVariantCode: string;
  readonly baseProductPK: string;
  readonly concept: Named;
  readonly brand: Named;
}

/** A product of a rail or of its own page. */
export interface TrackedCatalogueProduct extends TrackedLineProduct {
  /** The code of the chosen variant, else its own. */
  readonly productCode: string;
  readonly price: Amount;
  readonly basePrice: Amount;
  readonly priceValue: number;
}

export interface TrackedSearchHit extends Named {
  readonly id: string;
  readonly concept: string;
  readonly price?: number;
}

export type TrackedProduct = TrackedCatalogueProduct | TrackedSearchHit;

export interface TrackedEntry {
  readonly product: TrackedLineProduct;
  readonly quantity: number;
  readonly totalPrice: Amount;
  readonly basePrice: Amount;
  /** Of one unit. */
  readonly price: { readonly price: string };
}

export interface TrackedVoucher {
  readonly code: string;
  readonly appliedValue: Amount;
}

interface Goods {
  readonly entries: readonly TrackedEntry[];
  readonly totalPrice: Amount;
  readonly deliveryCost: Amount;
  readonly deliveryMode?: Named;
  readonly deliveryAddress?: { readonly formattedAddress: string };
}

export interface TrackedCart extends Goods {
  readonly totalUnitCount: number;
  readonly appliedVouchersInfo: readonly TrackedVoucher[];
}

export interface TrackedOrder extends Goods {
  readonly orderId: string;
  readonly status: string;
  readonly isCod: boolean;
  readonly paymentMode: Named;
  readonly paymentCost: Amount;
  readonly totalTax: Amount;
  readonly newCustomerForSite: string;
  readonly newCustomerOverall: string;
  readonly orderItems: readonly {
    readonly productCode: string;
    readonly price: string;
    readonly quantity: number;
  }[];
}

interface ShippingPage {
  readonly selectedDeliverySpeed: string;
  readonly cart?: TrackedCart;
}

interface WishlistChange {
  readonly productCode: string;
  readonly product?: TrackedProduct;
}
interface ShownProducts {
  readonly products: readonly TrackedProduct[];
  /** The position of the first of them in the whole list. */
  readonly currentIndex: number;
  /** The screen's name stands in for it. */
  readonly listName?: string;
}
interface PlacedOrder {
  readonly order: TrackedOrder;
  readonly appliedVouchers?: readonly TrackedVoucher[];
}
interface CouponField {
  readonly cart: TrackedCart;
  readonly from: 'basket' | 'payment';
}
interface SearchInsight {
  readonly userToken: string;
  readonly objectIDs: readonly string[];
  /** Of the search that led to the product, if one did. */
  readonly queryID?: string;
}

/** What each event of shopping carries. */
export interface CommercePayloads {
  productList: ShownProducts;
  productClick: {
    readonly product: TrackedProduct;
    readonly position: number;
    readonly fromComponentID?: string;
  };
  recommendationClick: { readonly product: TrackedCatalogueProduct; readonly template: string };
  /** Positions count from 1. */
  /** Without a token the click is not sent on. */
  searchClick: Omit<SearchInsight, 'userToken'> & {
    readonly userToken?: string;
    readonly positions: readonly number[];
  };
  searchConversion: SearchInsight;
  productView: { readonly product: TrackedCatalogueProduct; readonly previousScreenName?: string };
  outOfStock: { readonly productCode?: string; readonly eventName: string };
  wishlistChange: WishlistChange;

  addToCart: { readonly product: TrackedProduct; readonly quantity: number };
  couponField: CouponField;
  couponApplied: CouponField & { readonly code: string; readonly status: 'Success' | 'Error' };

  initiateCheckout: { readonly cart: TrackedCart; readonly hasPaymentInfo: boolean };
  checkoutFlow: {
    readonly step: number;
    readonly entries: readonly TrackedEntry[];
    readonly isFromBasket: boolean;
  };
  checkoutOption: { readonly step: number; readonly option: string };
  /** "Buy now" has no basket of its own: its details hold one. */
  shipping: {
    readonly details: ShippingPage | { readonly tvgBillingPageData: ShippingPage };
    readonly cart?: TrackedCart;
  };
  billing: { readonly paymentMode: string; readonly billingDetails?: { readonly cart?: TrackedCart } };
  order: PlacedOrder;
  cancelOrReturn: { readonly orderId: string; readonly products: readonly TrackedEntry[] };
}
