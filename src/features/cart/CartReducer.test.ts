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
const changed = { code: '1', maxAllowedVouchers: 7 };
const leaving = (isAmountAvailableForGiftCardRedemption: boolean) => ({
  ...changed,
  isAmountAvailableForGiftCardRedemption,
});
/** As the reducer holds them. */
const bill = (code: string) => [A.cardBinPromotionSuccess({ cart: { code } })];
const basket = A.getCartSuccess(new Cart({ code: '1', guid: 'g' }));
const held = expect.objectContaining({ code: '1', guid: 'g' });
const busy = (key: keyof CartState['loaders']) => ({ ...initial.loaders, [key]: true });

test.each<[string, readonly Action[], Partial<CartState>]>([
  [
    'a voucher adds to what is known of the basket, and changes the bill',
    [basket, ...bill('1'), A.applyVouchersSuccess(changed)],
    { basketItems: expect.objectContaining({ ...changed, guid: 'g' }), billing: { cart: changed } },
  ],
  [
    'a voucher taken back replaces the basket',
    [basket, ...bill('1'), A.deleteVouchers(voucher), A.deleteVouchersSuccess(changed)],
    { basketItems: changed, billing: { cart: changed }, loaders: initial.loaders },
  ],
  ...(
    [
      ['a voucher', A.applyVouchersSuccess(changed)],
      ['a voucher taken back', A.deleteVouchersSuccess(changed)],
      ['a gift card', A.applyGiftCardsSuccess({ cart: changed })],
      ['points', LoyaltyActions.payWithLoyaltySuccess(changed)],
      ['a donation', A.updateCharityDonationSuccess(changed)],
    ] as const
  ).flatMap(([what, change]): [string, readonly Action[], Partial<CartState>][] => [
    [
      `${what} in "buy now" changes the bill and not the basket`,
      [A.mergeCartSuccess(new Cart({ code: 'basket' })), ...bill('1'), change],
      { basketItems: expect.objectContaining({ code: 'basket' }), billing: { cart: changed } },
    ],
    [
      `${what} in the basket leaves the bill of "buy now" alone`,
      [basket, ...bill('2'), change],
      { basketItems: expect.objectContaining(changed), billing: { cart: { code: '2' } } },
    ],
  ]),
  [
    'a gift card taken back leaves something for another one, whatever the answer about a voucher says',
    [
      basket,
      ...bill('1'),
      A.deleteGiftCardsSuccess({ cart: leaving(true) }),
      A.applyVouchersSuccess(leaving(false)),
    ],
    { billing: { cart: leaving(false), isAmountAvailableForGiftCardRedemption: true } },
  ],
  [
    'the credit may leave nothing, and an answer that does not tell changes nothing about it',
    [
      basket,
      ...bill('1'),
      A.selectWalletSuccess(new Cart(leaving(false))),
      A.selectWalletSuccess(new Cart(changed)),
    ],
    { billing: expect.objectContaining({ isAmountAvailableForGiftCardRedemption: false }) },
  ],
  [
    'the wallet leaves the basket as its screen shows it',
    [basket, ...bill('1'), A.selectWalletSuccess(new Cart(changed))],
    { basketItems: held, cart: expect.objectContaining(changed) },
  ],
  [
    'the next checkout has nothing of the one before',
    [
      basket,
      ...bill('1'),
      A.buyNowSuccess(new BuyNow()),
      A.getBillingDetails({ ...of, address: {} }),
      A.beginCheckout(),
    ],
    { basketItems: held, shipping: null, billing: null, checkouts: 1, loaders: initial.loaders },
  ],
  [
    'an order that comes late leaves the next basket alone',
    [basket, ...bill('1'), A.deleteCart({ cartId: 'paid' })],
    { basketItems: held, loaders: initial.loaders },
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
      A.cardBinPromotionSuccess({ cart: changed, status: 'OK' }),
      A.emiInstallmentDataSuccess({ issuerCode: 'BANK' }),
    ],
    {
      billing: expect.objectContaining({
        billingAddresses: [],
        cart: changed,
        installmentData: { issuerCode: 'BANK' },
        cardPromoMessage: ['10% off'],
      }),
    },
  ],
  [
    "an answer to a card's first digits that brings no basket leaves the bill its own",
    [...bill('1'), A.cardBinPromotionSuccess({ status: 'OK' })],
    { billing: { cart: { code: '1' } } },
  ],
  [
    'shipping details are none until they are there, and make the bill before them void',
    [A.buyNowSuccess(new BuyNow()), ...bill('1'), A.getShippingDetails(of)],
    { shipping: null, billing: null, loaders: busy('shipping') },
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
    [basket, ...bill('1'), A.getSlots({ ...of, area: 'A' }), CommonActions.resetUserState()],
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
