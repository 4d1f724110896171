import type { ApiClientErrorDetails } from '#/http/ApiClientError';
import type { JsonRecord } from '#/utils/ObjectMapper';
import { bare, withError, withModel, withPayload } from '../actionCreators';
import type { Callback } from '../Outcome';
import { CartActionTypes as T } from './CartActionTypes';

interface WithCallback {
  readonly onCallback?: Callback;
}
interface OfCart {
  /** The basket's code. */
  readonly cartId: string;
  /** A guest's basket is found by this one. */
  readonly guid?: string;
}
interface CartRequest extends OfCart, WithCallback {}

interface CartFetch extends CartRequest {
  /** How much the answer tells: "BASIC", "DEFAULT" or "FULL". */
  readonly fields?: string;
}
interface CartCreation extends WithCallback {
  /** Whether the customer signed in from the basket. */
  readonly basketLogin?: boolean;
}
interface CartMerge extends CartCreation {
  /** The guid, not the code, of the basket that the customer was just given. */
  readonly cartId: string;
}
interface Addition extends OfCart {
  readonly code: string;
  readonly quantity: number;
  /** What tracking tells of the product. */
  readonly product?: object;
  readonly regionCode?: string;
  /** How much the basket that is then fetched tells. */
  readonly getCartFields?: string;
  readonly callback: (outcome: { readonly success: boolean }, failure?: ApiClientErrorDetails) => void;
}
interface SeveralAdditions extends OfCart {
  readonly productsData: object;
  readonly isProductReference?: boolean;
  /** Whether the basket is then fetched; it is unless this says no. */
  readonly triggerCartCall?: boolean;
  /** Told what went wrong, or nothing. */
  readonly callback?: (failure?: unknown) => void;
}
interface DirectPurchase extends WithCallback {
  readonly code: string;
  readonly quantity: number;
}

interface PayModeChange extends CartRequest {
  readonly payMode: string;
  /** Of the saved card that is chosen. */
  readonly cardBinNumber?: string;
}
interface BillingRequest extends CartRequest {
  readonly address: object;
  readonly walletSelected?: boolean;
  readonly samedayDeliverySelected?: boolean;
}
interface ShippingRequest extends CartRequest {
  /** What tracking tells of the basket. */
  readonly cart?: object;
}
interface ClickCollectChoice extends CartRequest {
  readonly data: object;
  readonly params: { readonly walletSelected: boolean };
}
interface SlotsRequest extends CartRequest {
  readonly area: string;
  readonly region?: string;
}
interface VoucherRequest extends CartRequest {
  readonly voucherId: string;
}
interface GiftCardEntry extends CartRequest {
  readonly data: object;
}
interface GiftCardRemoval extends CartRequest {
  readonly giftCardPId: string;
}
interface CardPromotionRequest extends CartRequest {
  /** The first six digits of the number being typed. */
  readonly cardBinNumber: number;
}
interface EstimateRequest extends CartRequest {
  readonly area: string;
}
interface PickUpPointChoice extends CartRequest {
  readonly params?: object;
}
interface SoldOutRemoval extends OfCart {
  readonly entryNumbers: readonly number[];
  /** Spelled unlike the others. */
  readonly onCallBack: Callback;
}
interface DonationChange extends WithCallback {
  readonly cartId: string;
  readonly partnerPk: string;
  readonly price: number;
  readonly isSelected: boolean;
}

/** Successes carry JSON records, of a model where they are given one. */
export const CartActions = {
  createCart: withPayload<CartCreation>(T.CREATE.CREATE_CART),
  createCartSuccess: withModel(T.CREATE.CREATE_CART_SUCCESS),
  createCartFailure: withPayload<string>(T.CREATE.CREATE_CART_FAILURE),
  mergeCart: withPayload<CartMerge>(T.MERGE.MERGE_CART),
  mergeCartSuccess: withModel(T.MERGE.MERGE_CART_SUCCESS),
  mergeCartFailure: withError(T.MERGE.MERGE_CART_FAILURE),
  getCart: withPayload<CartFetch>(T.GET_CART.FETCH_GET_CART),
  getCartSuccess: withModel(T.GET_CART.FETCH_GET_CART_SUCCESS),
  getCartFailure: withError(T.GET_CART.FETCH_GET_CART_FAILURE),
  deleteCart: withPayload<OfCart>(T.DELETE.DELETE_CART),

  addToCart: withPayload<Addition>(T.ADD_TO_CART.FETCH),
  addToCartSuccess: bare(T.ADD_TO_CART.SUCCESS),
  addToCartFailure: withError(T.ADD_TO_CART.FAILURE),
  addProductsToCart: withPayload<SeveralAdditions>(T.ADD_PRODUCTS_TO_CART.FETCH),
  addProductsToCartSuccess: bare(T.ADD_PRODUCTS_TO_CART.SUCCESS),
  addProductsToCartFailure: withError(T.ADD_PRODUCTS_TO_CART.FAILURE),
  buyNow: withPayload<DirectPurchase>(T.BUY_NOW.FETCH),
  buyNowSuccess: withModel(T.BUY_NOW.SUCCESS),
  buyNowFailure: withError(T.BUY_NOW.FAILURE),

  getShippingDetails: withPayload<ShippingRequest>(T.SHIPPING_DETAILS.FETCH),
  getShippingDetailsSuccess: withModel(T.SHIPPING_DETAILS.SUCCESS),
  getShippingDetailsFailure: withError(T.SHIPPING_DETAILS.FAILURE),
  getSlots: withPayload<SlotsRequest>(T.GET_SLOTS.FETCH),
  getSlotsSuccess: withModel(T.GET_SLOTS.SUCCESS),
  getSlotsFailure: withError(T.GET_SLOTS.FAILURE),
  getDeliveryEstimate: withPayload<EstimateRequest>(T.DELIVERY_ESTIMATE.FETCH),
  getDeliveryEstimateSuccess: withModel(T.DELIVERY_ESTIMATE.SUCCESS),
  getDeliveryEstimateFailure: withError(T.DELIVERY_ESTIMATE.FAILURE),
  resetDeliveryEstimate: bare(T.DELIVERY_ESTIMATE.RESET),
  setPickUpPoint: withPayload<PickUpPointChoice>(T.FODEL_SET_PICK_UP_POINT.SET_PICKUP_POINT),
  oosRemoveEntryRequest: withPayload<SoldOutRemoval>(T.OOS_REMOVE_ENTRIES.FETCH),

  getBillingDetails: withPayload<BillingRequest>(T.BILLING_DETAILS.FETCH),
  getBillingDetailsSuccess: withModel(T.BILLING_DETAILS.SUCCESS),
  getBillingDetailsFailure: withError(T.BILLING_DETAILS.FAILURE),
  addClickCollect: withPayload<ClickCollectChoice>(T.ADD_CLICK_COLLECT.FETCH),
  addClickCollectSuccess: withModel(T.ADD_CLICK_COLLECT.SUCCESS),
  addClickCollectFailure: withError(T.ADD_CLICK_COLLECT.FAILURE),
  addNewCardSuccess: withModel(T.ADD_CARD.SUCCESS),

  changePayMode: withPayload<PayModeChange>(T.CHANGE_PAY_MODE.FETCH),
  changePayModeSuccess: withModel(T.CHANGE_PAY_MODE.SUCCESS),
  changePayModeFailure: withError(T.CHANGE_PAY_MODE.FAILURE),
  emiInstallmentDataSuccess: withPayload<JsonRecord>(T.EMI_INSTALLMENT.SUCCESS),
  selectWalletSuccess: withModel(T.SELECT_WALLET.SUCCESS),
  cardPromotionMessage: withPayload<CartRequest>(T.CARD_PROMOTION_MESSAGE.FETCH),
  cardPromotionMessageSuccess: withPayload<readonly unknown[]>(T.CARD_PROMOTION_MESSAGE.SUCCESS),
  cardPromotionMessageFailure: withError(T.CARD_PROMOTION_MESSAGE.FAILURE),
  cardBinPromotion: withPayload<CardPromotionRequest>(T.CARD_BIN_PROMOTION.FETCH),
  cardBinPromotionSuccess: withPayload<JsonRecord>(T.CARD_BIN_PROMOTION.SUCCESS),
  cardBinPromotionFailure: withError(T.CARD_BIN_PROMOTION.FAILURE),

  applyVouchers: withPayload<VoucherRequest>(T.APPLY_VOUCHERS.FETCH),
  applyVouchersSuccess: withPayload<JsonRecord>(T.APPLY_VOUCHERS.SUCCESS),
  applyVouchersFailure: withError(T.APPLY_VOUCHERS.FAILURE),
  deleteVouchers: withPayload<VoucherRequest>(T.DELETE_VOUCHERS.FETCH),
  deleteVouchersSuccess: withPayload<JsonRecord>(T.DELETE_VOUCHERS.SUCCESS),
  deleteVouchersFailure: withError(T.DELETE_VOUCHERS.FAILURE),
  applyGiftCards: withPayload<GiftCardEntry>(T.APPLY_GIFT_CARDS.FETCH),
  applyGiftCardsSuccess: withPayload<{ readonly cart: JsonRecord }>(T.APPLY_GIFT_CARDS.SUCCESS),
  applyGiftCardsFailure: withError(T.APPLY_GIFT_CARDS.FAILURE),
  deleteGiftCards: withPayload<GiftCardRemoval>(T.DELETE_GIFT_CARDS.FETCH),
  deleteGiftCardsSuccess: withPayload<{ readonly cart: JsonRecord }>(T.DELETE_GIFT_CARDS.SUCCESS),
  deleteGiftCardsFailure: withError(T.DELETE_GIFT_CARDS.FAILURE),

  getCharityDonation: withPayload<object | undefined>(T.CHARITY_DONATION.FETCH),
  getCharityDonationSuccess: withPayload<JsonRecord>(T.CHARITY_DONATION.SUCCESS),
  getCharityDonationFailure: withError(T.CHARITY_DONATION.FAILURE),
  updateCharityDonation: withPayload<DonationChange>(T.CHARITY_DONATION_UPDATE.UPDATE),
  updateCharityDonationSuccess: withPayload<JsonRecord>(T.CHARITY_DONATION_UPDATE.SUCCESS),
  updateCharityDonationFailure: withError(T.CHARITY_DONATION_UPDATE.FAILURE),
};
