import { CommonActionTypes } from '#/events/CommonActions';
import type { JsonRecord } from '#/utils/ObjectMapper';
import { LoyaltyActions } from '../loyalty/LoyaltyActions';
import { slice } from '../slice';
import { CartActions as A } from './CartActions';
import { type CartState, initialCartState } from './CartState';

const { starts, ends, clears, keeps, stores, empties, resets, on, operation, reducer } =
  slice(initialCartState);

type RecordName = 'basketItems' | 'billing' | 'shipping';

/** Adds to a stored record; one that is not there yet begins with this. */
const extendsRecord =
  <P = JsonRecord>(name: RecordName, values: (carried: P) => JsonRecord) =>
  (state: CartState, carried: P): CartState => ({ ...state, [name]: { ...state[name], ...values(carried) } });

const whole = (record: JsonRecord) => record;
/** An answer without the basket leaves the known one. */
const payment = ({ cart, installmentData }: JsonRecord) => ({ ...(cart ? { cart } : {}), installmentData });

type CartChange = (state: CartState, cart: JsonRecord) => CartState;

/** "Buy now" and e-gift cards pay carts of their own: a changed cart takes the place of its older self only. */
const isOf = (held: unknown, { code }: JsonRecord): boolean => (held as JsonRecord | null)?.code === code;
const ofBasket =
  (change: CartChange): CartChange =>
  (state, cart) =>
    isOf(state.basketItems ?? state.cart, cart) ? change(state, cart) : state;
/** The shipping step keeps its own copy: a bill's holds the delivery charge, which that step would add again. */
const ofBill: CartChange = (state, cart) => {
  const { billing } = state;
  if (!isOf(billing?.cart, cart)) return state;
  // Any answer may tell that something is left for a gift card to pay.
  const isAmountAvailableForGiftCardRedemption =
    cart.isAmountAvailableForGiftCardRedemption || billing?.isAmountAvailableForGiftCardRedemption;
  return { ...state, billing: { ...billing, cart, isAmountAvailableForGiftCardRedemption } };
};
/** That nothing is, only the answers about gift cards and the credit are sure to know. */
const ofPaidBill: CartChange = (state, cart) => {
  const next = ofBill(state, cart);
  if (next === state || cart.isAmountAvailableForGiftCardRedemption !== false) return next;
  return { ...next, billing: { ...next.billing, isAmountAvailableForGiftCardRedemption: false } };
};
const takesGiftCards = (state: CartState, { cart }: { readonly cart: JsonRecord }) =>
  ofPaidBill(ofBasket(stores('basketItems'))(state, cart), cart);

export const cartReducer = reducer([
  operation('cart', A.createCart, A.createCartSuccess, A.createCartFailure, stores('cart')),
  on(A.createCart, empties('cart')),
  operation('basketItems', A.getCart, A.getCartSuccess, A.getCartFailure),
  operation('basketItems', A.mergeCart, A.mergeCartSuccess, A.mergeCartFailure),
  on([A.getCartSuccess, A.mergeCartSuccess], stores('basketItems'), stores('cart')),
  // On a bad line the next basket is long in coming: what is paid must not look unpaid until then.
  on(A.deleteCart, (state, { cartId }) =>
    isOf(state.basketItems ?? state.cart, { code: cartId })
      ? starts('cart')(empties('basketItems', 'cart')(state))
      : state,
  ),
  operation('addToCart', A.addToCart, A.addToCartSuccess, A.addToCartFailure),
  operation('addProductsToCart', A.addProductsToCart, A.addProductsToCartSuccess, A.addProductsToCartFailure),

  on(
    A.beginCheckout,
    empties('shipping', 'billing', 'deliveryEstimate'),
    ends('shipping'),
    ends('billing'),
    ends('payMode'),
    ends('vprtGetSlots'),
    (state) => ({ ...state, checkouts: state.checkouts + 1 }),
  ),
  // The new record knows by itself what the payment step had changed.
  on([A.buyNow, A.getShippingDetails], empties('shipping', 'billing')),
  operation('shipping', A.buyNow, A.buyNowSuccess, A.buyNowFailure, stores('shipping')),
  operation(
    'shipping',
    A.getShippingDetails,
    A.getShippingDetailsSuccess,
    A.getShippingDetailsFailure,
    stores('shipping'),
  ),
  operation(
    'vprtGetSlots',
    A.getSlots,
    A.getSlotsSuccess,
    A.getSlotsFailure,
    extendsRecord('shipping', (tvgDeliveryData) => ({ tvgDeliveryData })),
  ),
  // An estimate never shows as loading.
  on(A.getDeliveryEstimate, empties('deliveryEstimate'), clears('deliveryEstimate')),
  on(A.getDeliveryEstimateSuccess, stores('deliveryEstimate')),
  on(A.getDeliveryEstimateFailure, keeps('deliveryEstimate')),
  on(
    [A.resetDeliveryEstimate, A.buyNow, A.getShippingDetails],
    empties('deliveryEstimate'),
    ends('vprtGetSlots'),
  ),

  // Not null: while the answer is on its way, readers find the defaults.
  on([A.getBillingDetails, A.addClickCollect], ends('payMode'), (state) => ({ ...state, billing: {} })),
  operation('billing', A.getBillingDetails, A.getBillingDetailsSuccess, A.getBillingDetailsFailure),
  operation('billing', A.addClickCollect, A.addClickCollectSuccess, A.addClickCollectFailure),
  on(
    [A.getBillingDetailsSuccess, A.addClickCollectSuccess, A.addNewCardSuccess],
    ends('billing'),
    extendsRecord('billing', whole),
  ),

  operation(
    'payMode',
    A.changePayMode,
    A.changePayModeSuccess,
    A.changePayModeFailure,
    extendsRecord('billing', payment),
  ),
  on(
    A.emiInstallmentDataSuccess,
    ends('payMode'),
    extendsRecord('billing', (installmentData) => ({ installmentData })),
  ),
  // A card number being typed never shows as loading.
  on([A.cardBinPromotion, A.cardBinPromotionSuccess, A.cardBinPromotionFailure], ends('billing')),
  on(A.cardBinPromotionSuccess, extendsRecord('billing', payment)),
  operation(
    'cart',
    A.cardPromotionMessage,
    A.cardPromotionMessageSuccess,
    A.cardPromotionMessageFailure,
    extendsRecord('billing', (cardPromoMessage: unknown) => ({ cardPromoMessage })),
  ),
  on(A.selectWalletSuccess, ofPaidBill, ofBasket(stores('cart'))),
  on(LoyaltyActions.payWithLoyaltySuccess, ofBill, ofBasket(stores('basketItems'))),

  operation(
    'voucher',
    A.applyVouchers,
    A.applyVouchersSuccess,
    A.applyVouchersFailure,
    ofBill,
    ofBasket(extendsRecord('basketItems', whole)),
  ),
  operation(
    'deleteVoucher',
    A.deleteVouchers,
    A.deleteVouchersSuccess,
    A.deleteVouchersFailure,
    ofBill,
    ofBasket(stores('basketItems')),
  ),
  operation('giftCard', A.applyGiftCards, A.applyGiftCardsSuccess, A.applyGiftCardsFailure, takesGiftCards),
  operation(
    'giftCard',
    A.deleteGiftCards,
    A.deleteGiftCardsSuccess,
    A.deleteGiftCardsFailure,
    takesGiftCards,
  ),

  on([A.getCharityDonation, A.updateCharityDonation], starts('charityDonation')),
  on(A.getCharityDonationSuccess, ends('charityDonation'), stores('charityDonationDetails')),
  on(A.getCharityDonationFailure, ends('charityDonation'), keeps('charityDonationDetails')),
  on(A.updateCharityDonationSuccess, ends('charityDonation'), ofBill, ofBasket(stores('basketItems'))),
  on(A.updateCharityDonationFailure, ends('charityDonation')),

  on(CommonActionTypes.RESET_USER_STATE, resets),
]);
