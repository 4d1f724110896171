import { bare, prepared, withError, withPayload } from '../actionCreators';
import { FavouriteActionTypes } from './FavouriteActionTypes';
import type { WishlistProduct } from './FavouriteState';

const T = FavouriteActionTypes.FAVOURITES;

interface Addition {
  readonly productId: string;
  /** The favourites as the sender saw them. */
  readonly favouriteProductIds?: readonly string[];
  /** What tracking tells of the product. */
  readonly product?: object;
  /** Called once the product is a favourite. */
  readonly callback?: () => void;
}
interface Removal {
  readonly productId: string;
  readonly product?: object;
  readonly callback?: () => Promise<void>;
}
interface ProductsRequest {
  /** Search filters: "objectID:" and a product code. */
  readonly productIds: readonly string[];
  /** Whether the shop's own filters apply too. */
  readonly applyFilters: boolean;
  /** 0 starts the list anew; what later ones bring follows. */
  readonly currentProductFetchIndex: number;
  readonly callback?: () => void;
}

export const FavouriteActions = {
  getProductCodes: bare(T.GET_PRODUCT_CODES),
  updateFavouriteProductIds: withPayload<readonly string[]>(T.UPDATE_FAVOURITE_PRODUCT_IDS),
  updateAddFavouriteProductIds: withPayload<string>(T.UPDATE_ADD_FAVOURITE_PRODUCT_IDS),

  addProductToFavourite: withPayload<Addition>(T.ADD_PRODUCT_TO_FAVOURITES),
  saveProductForLater: withPayload<Addition>(T.SAVE_FOR_LATER),
  removeProductFromFavourite: withPayload<Removal>(T.REMOVE_PRODUCT_FROM_FAVOURITES),
  removeProductFromFavouriteSuccess: withPayload<string>(T.REMOVE_PRODUCT_FROM_FAVOURITES_SUCCESS),
  removeAllFavouriteItem: prepared(T.FETCH_FAVOURITES_REMOVE_ALL, () => true),
  removeAllFavouritesSuccess: bare(T.FETCH_FAVOURITES_REMOVE_ALL_SUCCESS),
  removeAllFavouritesFailure: withError(T.FETCH_FAVOURITES_REMOVE_ALL_FAILURE),

  getWishlistProducts: withPayload<ProductsRequest>(T.FETCH_WISHLIST_PRODUCTS_REQUEST),
  getWishlistProductsSuccess: withPayload<readonly WishlistProduct[]>(T.FETCH_WISHLIST_PRODUCTS_SUCCESS),
  getWishlistProductsFailure: withError(T.FETCH_WISHLIST_PRODUCT_FAILURE),
  /** Takes a product of the list, which was just moved to the basket. */
  setMoveToBasket: withPayload<Pick<WishlistProduct, 'id'>>(T.SET_MOVE_TO_BASKET),
};
