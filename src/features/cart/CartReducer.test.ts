import { CommonActions } from '#/events/CommonActions';
import type { Action } from '../actionCreators';
import { LoyaltyActions } from '../loyalty/LoyaltyActions';
import { BillingDetails } from '../payment/models/BillingDetails';
import { CartActions as A } from './CartActions';
import { cartReducer } from './CartReducer';
import { CartSelector } from './CartSelector';
import { type CartState, initialCartState as initial } from './CartState';
import { BuyNow } from './models/BuyNow';
import { Cart } from './models/Cart';
import { CharityDonation } from './models/CharityDonation';

const after = (...actions: readonly Action[]): CartState =>
  actions.reduce<CartState>((state, action) => cartReducer(state, action), initial);

const of = { cartId: '1', onCallback: () => {} };
const voucher = { ...of, voucherId: 'SAVE10' };
const old = { code: 'old', guid: 'g' };
const next = { code: 'next' };
const paid = new Cart({ code: 'paid' });
const busy = (key: keyof CartState['loaders']) => ({ ...initial.loaders, [key]: true });

test.each<[string, readonly Action[], Partial<CartState>]>([
  [
    'a voucher adds to the basket that is known, and reaches steps not yet taken',
    [A.applyVouchersSuccess(old), A.applyVouchersSuccess(next)],
    {
      basketItems: { code: 'next', guid: 'g' },
      billing: { cart: next },
      shipping: { cart: next },
      cart: null,
    },
  ],
  [
    'a voucher taken back replaces the basket',
    [A.applyVouchersSuccess(old), A.deleteVouchers(voucher), A.deleteVouchersSuccess(next)],
    { basketItems: next, billing: { cart: next }, shipping: { cart: next }, loaders: initial.loaders },
  ],
  [
    'gift cards change the basket and the bill',
    [A.applyVouchersSuccess(old), A.deleteGiftCardsSuccess({ cart: next })],
    { basketItems: next, billing: { cart: next }, shipping: { cart: old } },
  ],
  [
    'so does paying with points',
    [LoyaltyActions.payWithLoyaltySuccess(next)],
    { basketItems: next, billing: { cart: next }, shipping: null },
  ],
  [
    'the wallet leaves the basket as its screen shows it',
    [A.selectWalletSuccess(paid)],
    { basketItems: null, cart: expect.objectContaining({ code: 'paid' }) },
  ],
  [
    'a donation changes the basket and the bill, and keeps the billed delivery out of the shipping step',
    [A.updateCharityDonationSuccess(next)],
    { basketItems: next, billing: { cart: next }, shipping: null },
  ],
  [
    'billing details begin empty, and a card promotion ends their loader',
    [A.getBillingDetails({ ...of, address: {} }), A.cardBinPromotion({ ...of, cardBinNumber: 411111 })],
    { billing: {}, loaders: initial.loaders },
  ],
  [
    'a way to pay keeps the rest of the bill',
    [
      A.getBillingDetailsSuccess(new BillingDetails()),
      A.cardPromotionMessageSuccess(['10% off']),
      A.cardBinPromotionSuccess({ cart: next, status: 'OK' }),
      A.emiInstallmentDataSuccess({ issuerCode: 'BANK' }),
    ],
    {
      billing: expect.objectContaining({
        billingAddresses: [],
        cart: next,
        installmentData: { issuerCode: 'BANK' },
        cardPromoMessage: ['10% off'],
      }),
    },
  ],
  [
    'shipping details are none until they are there',
    [A.buyNowSuccess(new BuyNow()), A.getShippingDetails(of)],
    { shipping: null, loaders: busy('shipping') },
  ],
  ['an estimate never shows as loading', [A.getDeliveryEstimate({ ...of, area: 'A' })], initial],
  [
    'a basket that cannot be created',
    [A.createCart({}), A.createCartFailure('no')],
    { loaders: initial.loaders, error: { ...initial.error, cart: 'no' } },
  ],
  [
    'a merge fails as a fetch does',
    [A.getCart(of), A.mergeCartFailure('no')],
    { loaders: initial.loaders, error: { ...initial.error, basketItems: 'no' } },
  ],
  [
    'donations have an error of another name',
    [A.getCharityDonation(), A.getCharityDonationFailure('no')],
    { loaders: initial.loaders, error: { ...initial.error, charityDonationDetails: 'no' } },
  ],
  [
    'a sign-out empties all',
    [A.applyVouchersSuccess(old), A.getSlots({ ...of, area: 'A' }), CommonActions.resetUserState()],
    initial,
  ],
])('%s', (_, actions, expected) => {
  const state = after(...actions);
  expect(state).toEqual({ ...state, ...expected });
});

test('types and carriers unlike the others', () => {
  expect(A.setPickUpPoint(of).type).toBe('SET_PICKUP_POINT');
  expect(A.resetDeliveryEstimate()).toEqual({ type: 'Cart/RESET_DELIVERY_ESTIMATE_STATE' });
  expect(A.createCartFailure('no')).toEqual({ type: 'Cart/CREATE_CART_FAILURE', payload: 'no' });
});

test('donations are offered only with amounts', () => {
  const read = (answer: Record<string, unknown>) =>
    CartSelector.getCharityDonationDetails({ cart: after(A.getCharityDonationSuccess(answer)) });
  expect(read({ name: 'Red Crescent' })).toBeUndefined();
  expect(read({ name: 'Red Crescent', prices: [{ value: 5 }] })).toBeInstanceOf(CharityDonation);
});
