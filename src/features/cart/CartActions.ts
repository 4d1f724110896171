import type { JsonRecord } from '#/utils/ObjectMapper';
import { bare, withError, withModel, withPayload } from '../actionCreators';
import type { BillingDetails } from '../payment/models/BillingDetails';
import type { Delivery } from '../shipping/models/Delivery';
import type { ShippingDetails } from '../shipping/models/ShippingDetails';
import { CartActionTypes as T } from './CartActionTypes';
import type * as R from './CartRequests';
import type { BuyNow } from './models/BuyNow';
import type { Cart } from './models/Cart';
import type { ChangePayMode } from './models/ChangePayMode';
import type { DeliveryEstimate } from './models/DeliveryEstimate';

/** Successes carry JSON records, of a model where they are given one. */
export const CartActions = {
  createCart: withPayload<R.CartCreation>(T.CREATE.CREATE_CART),
  createCartSuccess: withModel<Cart>(T.CREATE.CREATE_CART_SUCCESS),
  createCartFailure: withPayload<string>(T.CREATE.CREATE_CART_FAILURE),
  mergeCart: withPayload<R.CartMerge>(T.MERGE.MERGE_CART),
  mergeCartSuccess: withModel<Cart>(T.MERGE.MERGE_CART_SUCCESS),
  mergeCartFailure: withError(T.MERGE.MERGE_CART_FAILURE),
  getCart: withPayload<R.CartFetch>(T.GET_CART.FETCH_GET_CART),
  getCartSuccess: withModel<Cart>(T.GET_CART.FETCH_GET_CART_SUCCESS),
  getCartFailure: withError(T.GET_CART.FETCH_GET_CART_FAILURE),
  deleteCart: withPayload<R.CartIds>(T.DELETE.DELETE_CART),

  addToCart: withPayload<R.Addition>(T.ADD_TO_CART.FETCH),
  addToCartSuccess: bare(T.ADD_TO_CART.SUCCESS),
  addToCartFailure: withError(T.ADD_TO_CART.FAILURE),
  addProductsToCart: withPayload<R.SeveralAdditions>(T.ADD_PRODUCTS_TO_CART.FETCH),
  addProductsToCartSuccess: bare(T.ADD_PRODUCTS_TO_CART.SUCCESS),
  addProductsToCartFailure: withError(T.ADD_PRODUCTS_TO_CART.FAILURE),
  buyNow: withPayload<R.DirectPurchase>(T.BUY_NOW.FETCH),
  buyNowSuccess: withModel<BuyNow>(T.BUY_NOW.SUCCESS),
  buyNowFailure: withError(T.BUY_NOW.FAILURE),

  /** Ends an earlier checkout: its screens close, and answers that still come for it are dropped. */
  beginCheckout: bare(T.BEGIN_CHECKOUT),
  getShippingDetails: withPayload<R.ShippingRequest>(T.SHIPPING_DETAILS.FETCH),
  getShippingDetailsSuccess: withModel<ShippingDetails | BuyNow>(T.SHIPPING_DETAILS.SUCCESS),
  getShippingDetailsFailure: withError(T.SHIPPING_DETAILS.FAILURE),
  getSlots: withPayload<R.SlotsRequest>(T.GET_SLOTS.FETCH),
  getSlotsSuccess: withModel<Delivery>(T.GET_SLOTS.SUCCESS),
  getSlotsFailure: withError(T.GET_SLOTS.FAILURE),
  getDeliveryEstimate: withPayload<R.EstimateRequest>(T.DELIVERY_ESTIMATE.FETCH),
  getDeliveryEstimateSuccess: withModel<DeliveryEstimate>(T.DELIVERY_ESTIMATE.SUCCESS),
  getDeliveryEstimateFailure: withError(T.DELIVERY_ESTIMATE.FAILURE),
  resetDeliveryEstimate: bare(T.DELIVERY_ESTIMATE.RESET),
  setPickUpPoint: withPayload<R.PickUpPointChoice>(T.FODEL_SET_PICK_UP_POINT.SET_PICKUP_POINT),
  oosRemoveEntryRequest: withPayload<R.SoldOutRemoval>(T.OOS_REMOVE_ENTRIES.FETCH),

  getBillingDetails: withPayload<R.BillingRequest>(T.BILLING_DETAILS.FETCH),
  getBillingDetailsSuccess: withModel<BillingDetails>(T.BILLING_DETAILS.SUCCESS),
  getBillingDetailsFailure: withError(T.BILLING_DETAILS.FAILURE),
  addClickCollect: withPayload<R.ClickCollectChoice>(T.ADD_CLICK_COLLECT.FETCH),
  addClickCollectSuccess: withModel<BillingDetails>(T.ADD_CLICK_COLLECT.SUCCESS),
  addClickCollectFailure: withError(T.ADD_CLICK_COLLECT.FAILURE),
  addNewCardSuccess: withModel<BillingDetails>(T.ADD_CARD.SUCCESS),

  changePayMode: withPayload<R.PayModeChange>(T.CHANGE_PAY_MODE.FETCH),
  changePayModeSuccess: withModel<ChangePayMode>(T.CHANGE_PAY_MODE.SUCCESS),
  changePayModeFailure: withError(T.CHANGE_PAY_MODE.FAILURE),
  emiInstallmentDataSuccess: withPayload<JsonRecord>(T.EMI_INSTALLMENT.SUCCESS),
  selectWalletSuccess: withModel<Cart>(T.SELECT_WALLET.SUCCESS),
  cardPromotionMessage: withPayload<R.CartRequest>(T.CARD_PROMOTION_MESSAGE.FETCH),
  cardPromotionMessageSuccess: withPayload<readonly unknown[]>(T.CARD_PROMOTION_MESSAGE.SUCCESS),
  cardPromotionMessageFailure: withError(T.CARD_PROMOTION_MESSAGE.FAILURE),
  cardBinPromotion: withPayload<R.CardPromotionRequest>(T.CARD_BIN_PROMOTION.FETCH),
  cardBinPromotionSuccess: withPayload<JsonRecord>(T.CARD_BIN_PROMOTION.SUCCESS),
  cardBinPromotionFailure: withError(T.CARD_BIN_PROMOTION.FAILURE),

  applyVouchers: withPayload<R.VoucherRequest>(T.APPLY_VOUCHERS.FETCH),
  applyVouchersSuccess: withPayload<JsonRecord>(T.APPLY_VOUCHERS.SUCCESS),
  applyVouchersFailure: withError(T.APPLY_VOUCHERS.FAILURE),
  deleteVouchers: withPayload<R.VoucherRequest>(T.DELETE_VOUCHERS.FETCH),
  deleteVouchersSuccess: withPayload<JsonRecord>(T.DELETE_VOUCHERS.SUCCESS),
  deleteVouchersFailure: withError(T.DELETE_VOUCHERS.FAILURE),
  applyGiftCards: withPayload<R.GiftCardUse>(T.APPLY_GIFT_CARDS.FETCH),
  applyGiftCardsSuccess: withPayload<{ readonly cart: JsonRecord }>(T.APPLY_GIFT_CARDS.SUCCESS),
  applyGiftCardsFailure: withError(T.APPLY_GIFT_CARDS.FAILURE),
  deleteGiftCards: withPayload<R.GiftCardRemoval>(T.DELETE_GIFT_CARDS.FETCH),
  deleteGiftCardsSuccess: withPayload<{ readonly cart: JsonRecord }>(T.DELETE_GIFT_CARDS.SUCCESS),
  deleteGiftCardsFailure: withError(T.DELETE_GIFT_CARDS.FAILURE),

  getCharityDonation: withPayload<Record<string, never> | undefined>(T.CHARITY_DONATION.FETCH),
  getCharityDonationSuccess: withPayload<JsonRecord>(T.CHARITY_DONATION.SUCCESS),
  getCharityDonationFailure: withError(T.CHARITY_DONATION.FAILURE),
  updateCharityDonation: withPayload<R.DonationChange>(T.CHARITY_DONATION_UPDATE.UPDATE),
  updateCharityDonationSuccess: withPayload<JsonRecord>(T.CHARITY_DONATION_UPDATE.SUCCESS),
  updateCharityDonationFailure: withError(T.CHARITY_DONATION_UPDATE.FAILURE),
};
