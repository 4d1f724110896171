import type { TrackedProduct } from '#/events/CommercePayloads';
import type { ApiClientErrorDetails } from '#/http/ApiClientError';
import type { JsonRecord } from '#/utils/ObjectMapper';
import type { Callback, Outcome } from '../Outcome';
import type { Cart } from './models/Cart';

/** How much an answer tells. */
export type FieldsLevel = 'BASIC' | 'DEFAULT' | 'FULL';

export interface CartIds {
  /** The basket's code. */
  readonly cartId: string;
  /** A guest's basket is found by this one. */
  readonly guid?: string;
}
interface WithCallback {
  readonly onCallback?: Callback;
}
interface Repeatable {
  /** How often the workflow has begun anew for this request. Callers leave it out. */
  readonly repeats?: number;
}
export interface CartRequest extends CartIds, WithCallback {}

export interface CartFetch extends CartRequest, Repeatable {
  readonly fields?: FieldsLevel;
}
export interface CartCreation extends WithCallback, Repeatable {
  /** Whether the customer signed in from the basket. */
  readonly basketLogin?: boolean;
}
export interface CartMerge extends CartCreation {
  /** The guid, not the code, of the basket that the customer was just given. */
  readonly cartId: string;
}

/** With an empty `cartId` a basket is made first. */
export interface Addition extends CartIds {
  readonly code: string;
  readonly quantity: number;
  /** What tracking tells of the product. */
  readonly product?: TrackedProduct;
  readonly regionCode?: string;
  /** Of the basket that is then fetched. */
  readonly getCartFields?: FieldsLevel;
  readonly callback: (outcome: { readonly success: boolean }, failure?: ApiClientErrorDetails) => void;
}
export interface ProductsData {
  readonly regionCode?: string;
  readonly addToCartProductData: readonly {
    readonly productCode: string;
    readonly quantity: number;
    readonly isSizeSelected?: boolean;
  }[];
}
export interface SeveralAdditions extends CartIds {
  readonly productsData: ProductsData;
  /** A set's members, not a bundle's. */
  readonly isProductReference?: boolean;
  /** Whether the basket is then fetched; it is unless this says no. */
  readonly triggerCartCall?: boolean;
  /** Told nothing, the backend's status code for goods that are not to be had, or the error. */
  readonly callback?: (failure?: string | Error) => void;
}
export interface DirectPurchase extends WithCallback {
  readonly code: string;
  readonly quantity: number;
}

export interface ShippingOutcome extends Outcome {
  /** The names of those that stand in the way. */
  readonly products?: readonly string[];
}
export interface ShippingRequest extends CartIds {
  readonly onCallback?: Callback<ShippingOutcome>;
  /** What tracking tells of the basket. */
  readonly cart?: Cart;
}
export interface SlotsOutcome extends Outcome {
  /** The backend said no; any other failure says nothing about the area. */
  readonly isRefusal?: boolean;
}
export interface SlotsRequest extends CartIds {
  readonly onCallback?: Callback<SlotsOutcome>;
  readonly area: string;
  readonly region?: string;
}
export interface EstimateRequest extends CartRequest {
  readonly area: string;
}
export interface PickUpPoint {
  readonly id: string | number;
  readonly name: string;
  readonly latitude: string | number;
  readonly longitude: string | number;
  readonly addressInfo: string;
  readonly stationId: string | number;
  readonly distance: string | number;
  readonly collectionPointId: string | number;
  readonly extraInfo: string;
  readonly avl_limit: string | number;
  readonly area: string;
  readonly driverName: string;
  readonly serviceProvider: 'FODEL';
  readonly region: string;
}
export interface PickUpPointChoice extends CartRequest {
  /** None when one of the brand's own stores was chosen. */
  readonly params?: PickUpPoint;
}
export interface SoldOutRemoval extends CartIds {
  readonly entryNumbers: readonly (number | string)[];
  /** Spelled unlike the others. */
  readonly onCallBack: Callback;
}

export interface BillingRequest extends CartRequest {
  /** The record of the delivery address, with the chosen slots. */
  readonly address?: JsonRecord;
  readonly walletSelected?: boolean;
  readonly samedayDeliverySelected?: boolean;
}
export interface ClickCollectChoice extends CartRequest {
  readonly data: {
    readonly customerName: string;
    readonly defaultPOS: boolean;
    readonly email: string;
    readonly mobileNumber: string;
    readonly storeCode: string;
    readonly collectionSelected: boolean;
  };
  readonly params: { readonly walletSelected: boolean };
}
export interface PayModeOutcome extends Outcome {
  /** The backend will not have this way to pay. */
  readonly isRefusal?: boolean;
  /** The backend has this basket no more: mostly it has become an order. */
  readonly isGone?: boolean;
}
export interface PayModeChange extends CartIds {
  readonly onCallback?: Callback<PayModeOutcome>;
  readonly payMode: string;
  /** Of the card that is chosen, saved or being typed. */
  readonly cardBinNumber?: string;
}
export interface CardPromotionRequest extends CartRequest {
  /** The first six digits of the number being typed. */
  readonly cardBinNumber: number;
}

export interface VoucherRequest extends CartRequest {
  readonly voucherId: string;
}
export interface GiftCardUse extends CartRequest {
  readonly data: { readonly cardNumber: string; readonly pin: string };
}
export interface GiftCardRemoval extends CartRequest {
  readonly giftCardPId: string;
}
export interface DonationChange extends WithCallback {
  readonly cartId: string;
  readonly partnerPk: string;
  readonly price: number;
  readonly isSelected: boolean;
  /** The app takes it out by itself, which must not hold up the shopper for long. */
  readonly isByApp?: boolean;
}
