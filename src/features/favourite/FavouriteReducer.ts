import { CommonActionTypes } from '#/events/CommonActions';
import { slice } from '../slice';
import { UserActions } from '../user/UserActions';
import { withoutFirst } from '../withoutFirst';
import { FavouriteActions as A } from './FavouriteActions';
import { initialFavouriteState } from './FavouriteState';

const { stores, resets, on, operation, reducer } = slice(initialFavouriteState);

/** The copy is a model like the one it is made of. */
const copyWith = <T extends object>(model: T, values: Partial<T>): T =>
  Object.assign(Object.create(Object.getPrototypeOf(model)), model, values);

export const favouriteReducer = reducer([
  operation(
    'productCodes',
    A.getProductCodes,
    A.updateFavouriteProductIds,
    A.getProductCodesFailure,
    // A product that another phone has taken out leaves the list too.
    (state, codes) => ({
      ...state,
      favouriteProductIds: codes,
      wishlistProducts: state.wishlistProducts.filter(({ id }) => codes.includes(id)),
    }),
  ),
  on(A.updateAddFavouriteProductIds, (state, id) => ({
    ...state,
    favouriteProductIds: [id, ...state.favouriteProductIds],
  })),
  on(A.removeProductFromFavouriteSuccess, (state, id) => ({
    ...state,
    favouriteProductIds: withoutFirst(state.favouriteProductIds, (other) => other === id),
    wishlistProducts: withoutFirst(state.wishlistProducts, (product) => product.id === id),
  })),
  operation(
    'removeAllFavouriteItem',
    A.removeAllFavouriteItem,
    A.removeAllFavouritesSuccess,
    A.removeAllFavouritesFailure,
    (state, removed) => ({
      ...state,
      favouriteProductIds: state.favouriteProductIds.filter((code) => !removed.includes(code)),
      wishlistProducts: state.wishlistProducts.filter(({ id }) => !removed.includes(id)),
    }),
  ),

  operation(
    'wishlistProducts',
    A.getWishlistProducts,
    A.getWishlistProductsSuccess,
    A.getWishlistProductsFailure,
    stores('wishlistProducts'),
  ),
  on(A.setMoveToBasket, (state, { id }) => {
    const moved = state.wishlistProducts.find((product) => product.id === id);
    return {
      ...state,
      wishlistProducts: state.wishlistProducts.map((product) =>
        product === moved ? copyWith(product, { moveToBasket: true }) : product,
      ),
    };
  }),

  // A customer whose sign-in has run out becomes a guest without any reset.
  on([CommonActionTypes.RESET_USER_STATE, UserActions.loginGuestSuccess], resets),
]);
