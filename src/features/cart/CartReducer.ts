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
const asCart = (cart: JsonRecord) => ({ cart });
const payment = ({ cart, installmentData }: JsonRecord) => ({ cart, installmentData });

/** The steps of checkout keep a copy of the basket. */
const billsCart = extendsRecord('billing', asCart);
const shipsCart = extendsRecord('shipping', asCart);

const takesGiftCards = (state: CartState, { cart }: { readonly cart: JsonRecord }) =>
  billsCart({ ...state, basketItems: cart }, cart);

export const cartReducer = reducer([
  operation('cart', A.createCart, A.createCartSuccess, A.createCartFailure, stores('cart')),
  on(A.createCart, empties('cart')),
  operation('basketItems', A.getCart, A.getCartSuccess, A.getCartFailure),
  operation('basketItems', A.mergeCart, A.mergeCartSuccess, A.mergeCartFailure),
  on([A.getCartSuccess, A.mergeCartSuccess], stores('basketItems'), stores('cart')),
  // On a bad line the next basket is long in coming: what is paid must not look unpaid until then.
  on(A.deleteCart, empties('basketItems')),
  operation('addToCart', A.addToCart, A.addToCartSuccess, A.addToCartFailure),
  operation('addProductsToCart', A.addProductsToCart, A.addProductsToCartSuccess, A.addProductsToCartFailure),

  on([A.buyNow, A.getShippingDetails], empties('shipping')),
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
  on([A.getBillingDetails, A.addClickCollect], (state) => ({ ...state, billing: {} })),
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
  on(A.selectWalletSuccess, billsCart),
  // "Buy now" pays a cart of its own, which must not take the basket's place.
  on(A.selectWalletSuccess, (state, cart) =>
    state.cart && state.cart.code !== cart.code ? state : { ...state, cart },
  ),
  on(LoyaltyActions.payWithLoyaltySuccess, stores('basketItems'), billsCart),

  operation(
    'voucher',
    A.applyVouchers,
    A.applyVouchersSuccess,
    A.applyVouchersFailure,
    extendsRecord('basketItems', whole),
  ),
  operation(
    'deleteVoucher',
    A.deleteVouchers,
    A.deleteVouchersSuccess,
    A.deleteVouchersFailure,
    stores('basketItems'),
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
  on(A.updateCharityDonationSuccess, ends('charityDonation'), stores('basketItems')),
  on(A.updateCharityDonationFailure, ends('charityDonation')),
  on([A.applyVouchersSuccess, A.deleteVouchersSuccess], billsCart, shipsCart),
  // Not the shipping record: this cart holds the billed delivery charge, which that step would add again.
  on(A.updateCharityDonationSuccess, billsCart),

  on(CommonActionTypes.RESET_USER_STATE, resets),
]);
