/*
 * Checks the reducer and the selectors together, without the saga or any request. The table folds
 * actions over a purchase in progress and names only the fields that change, so each case also
 * proves that the others are left alone. The remaining tests read a state back through the
 * selectors.
 */
import { CommonActions } from '#/events/CommonActions';
import { Price } from '#/models/Price';
import type { Action } from '../actionCreators';
import { GiftCardActions } from './GiftCardActions';
import { giftCardReducer } from './GiftCardReducer';
import { GiftCardSelector } from './GiftCardSelector';
import { type GiftCardState, initialGiftCardState as initial } from './GiftCardState';
import { Denominations, GiftCardDenominations } from './models/GiftCardDenominations';

/**
 * The data fields and the login flag all differ from their initial values, so that a clearing
 * which fails to happen shows up.
 */
const buying: GiftCardState = {
  ...initial,
  giftCardProduct: { code: 'card' },
  cart: { cartId: '1' },
  denominations: { denominations: [] },
  giftCards: { giftCardCartEntryLimit: 5, totalPrice: { value: 200 } },
  shownLoginInFlow: true,
};
/**
 * `changes` replaces `loaders` as a whole, so the flags that stay down have to be filled in here.
 */
const busy = (loaders: Partial<GiftCardState['loaders']>) => ({
  loaders: { ...initial.loaders, ...loaders },
});

// Several types are spelled out as strings, which also pins the text that the action types must
// produce.
test.each<[string, readonly Action[], Partial<GiftCardState>]>([
  [
    'another product starts a new purchase',
    [{ type: 'GiftCard/FETCH' }],
    {
      giftCardProduct: null,
      cart: null,
      denominations: null,
      giftCards: null,
      ...busy({ giftCardProduct: true }),
    },
  ],
  [
    'a new basket that was asked for drops what belonged to the old one',
    [{ type: 'GiftCard/INITIALIZE_CART' }],
    { cart: null, denominations: null, giftCards: null, ...busy({ cart: true }) },
  ],
  [
    'a new basket that came with the first card keeps the amounts, but not the cards of the old one',
    [{ type: 'GiftCard/INITIALIZE_CART_SUCCESS', payload: { cartId: '2' } }],
    { cart: { cartId: '2' }, giftCards: null },
  ],
  [
    'the old list stays until the new one is there, and after a failure',
    [{ type: 'GiftCard/FETCH_GIFTCARDS' }, { type: 'GiftCard/FETCH_GIFTCARDS_FAILURE', error: 'no' }],
    { error: { ...initial.error, giftCards: 'no' } },
  ],
  ['a link to another product clears all', [CommonActions.resetProductState()], initial],
  ['a sign-out clears all', [CommonActions.resetUserState()], initial],
])('%s', (_, actions, changes) => {
  // In the failed list case the loader goes up and down again, which leaves the error as the one
  // difference.
  expect(actions.reduce(giftCardReducer, buying)).toEqual({ ...buying, ...changes });
});

test('limit and total of the basket are 0 while there is no list', () => {
  const read = (giftCard: GiftCardState) => [
    GiftCardSelector.giftCardMaxLimit({ giftCard }),
    GiftCardSelector.giftCardTotal({ giftCard }),
    GiftCardSelector.giftCardList({ giftCard }),
  ];
  // A list without entries reads as an empty array, no list as `undefined`, so a screen can tell
  // the two apart.
  expect(read(buying)).toEqual([5, 200, []]);
  expect(read(initial)).toEqual([0, 0, undefined]);
});

test('amounts come back from the store as options, also one without a price', () => {
  const getDenomination = new Price('AED', 'AED 50.00', '', 50);
  const amounts = new GiftCardDenominations({
    getDenominationList: [
      new Denominations({ getProductCode: 'a', getDenomination }),
      new Denominations({ getProductCode: 'b' }),
    ],
  });
  // The amount without a price falls back to `Price.empty`, hence its blank label.
  const giftCard = giftCardReducer(initial, GiftCardActions.fetchGiftCardDenominationSuccess(amounts));
  expect(GiftCardSelector.giftCardDenominationsDropDownList({ giftCard })).toEqual([
    { value: 'a', label: 'AED 50' },
    { value: 'b', label: '' },
  ]);
});
