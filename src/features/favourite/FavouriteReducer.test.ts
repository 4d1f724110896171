import { CommonActions } from '#/events/CommonActions';
import type { Action } from '../actionCreators';
import { SearchProduct } from '../search/models/SearchProduct';
import { FavouriteActions as A } from './FavouriteActions';
import { favouriteReducer } from './FavouriteReducer';
import { type FavouriteState, initialFavouriteState as initial } from './FavouriteState';

const listed = ['a', 'b'].map((id) => new SearchProduct({ id }));
const filled = [A.updateFavouriteProductIds(['a', 'b']), A.getWishlistProductsSuccess(listed)];
const fetch = A.getWishlistProducts({ productIds: [], applyFilters: false, currentProductFetchIndex: 0 });

const after = (...actions: readonly Action[]): FavouriteState =>
  [...filled, ...actions].reduce<FavouriteState>((state, action) => favouriteReducer(state, action), initial);

test.each<[string, readonly Action[], Partial<FavouriteState>]>([
  [
    'a code added twice takes two removals',
    [A.updateAddFavouriteProductIds('b'), A.removeProductFromFavouriteSuccess('b')],
    { favouriteProductIds: ['a', 'b'], wishlistProducts: listed.slice(0, 1) },
  ],
  [
    'a removal of what is not listed',
    [A.removeProductFromFavouriteSuccess('c')],
    { favouriteProductIds: ['a', 'b'], wishlistProducts: listed },
  ],
  [
    'a failed fetch keeps the products',
    [fetch, A.getWishlistProductsFailure('no')],
    {
      wishlistProducts: listed,
      loaders: initial.loaders,
      error: { ...initial.error, wishlistProducts: 'no' },
    },
  ],
  [
    'a failed removal of all keeps them too',
    [A.removeAllFavouriteItem(), A.removeAllFavouritesFailure('no')],
    { wishlistProducts: listed, error: { ...initial.error, removeAllFavouriteItem: 'no' } },
  ],
  ['all removed', [A.removeAllFavouriteItem(), A.removeAllFavouritesSuccess(['a', 'b'])], initial],
  [
    'all removed but one that was added since',
    [
      A.removeAllFavouriteItem(),
      A.updateAddFavouriteProductIds('c'),
      A.removeAllFavouritesSuccess(['a', 'b']),
    ],
    { favouriteProductIds: ['c'], wishlistProducts: [] },
  ],
  [
    'one was removed on another phone',
    [A.updateFavouriteProductIds(['b'])],
    { wishlistProducts: listed.slice(1) },
  ],
  ['a sign-out', [fetch, A.removeAllFavouriteItem(), CommonActions.resetUserState()], initial],
])('%s', (_, actions, expected) => {
  const state = after(...actions);
  expect(state).toEqual({ ...state, ...expected });
});

test('a product moved to the basket stays a model, and earlier lists stay as they were', () => {
  const { wishlistProducts } = after(A.setMoveToBasket({ id: 'b' }), A.setMoveToBasket({ id: 'c' }));
  expect(wishlistProducts).toMatchObject([
    { id: 'a', moveToBasket: false },
    { id: 'b', moveToBasket: true, isGiftCardProduct: false },
  ]);
  expect(listed[1]?.moveToBasket).toBe(false);
});
