import type { TrackedProduct } from '#/events/CommercePayloads';
import { bare, prepared, withError, withPayload } from '../actionCreators';
import type { SearchProduct } from '../search/models/SearchProduct';
import { FavouriteActionTypes } from './FavouriteActionTypes';

const T = FavouriteActionTypes.FAVOURITES;

export interface FavouriteChange {
  readonly productId: string;
  /** What tracking tells of the product. */
  readonly product?: TrackedProduct;
  /** Called once the backend has made the change. */
  readonly callback?: () => void;
  /** Called instead when it has not; the shopper has been told why. */
  readonly onFailure?: () => void;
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
  getProductCodesFailure: withError(T.GET_PRODUCT_CODES_FAILURE),
  updateFavouriteProductIds: withPayload<readonly string[]>(T.UPDATE_FAVOURITE_PRODUCT_IDS),
  updateAddFavouriteProductIds: withPayload<string>(T.UPDATE_ADD_FAVOURITE_PRODUCT_IDS),

  addProductToFavourite: withPayload<FavouriteChange>(T.ADD_PRODUCT_TO_FAVOURITES),
  saveProductForLater: withPayload<FavouriteChange>(T.SAVE_FOR_LATER),
  removeProductFromFavourite: withPayload<FavouriteChange>(T.REMOVE_PRODUCT_FROM_FAVOURITES),
  removeProductFromFavouriteSuccess: withPayload<string>(T.REMOVE_PRODUCT_FROM_FAVOURITES_SUCCESS),
  removeAllFavouriteItem: prepared(T.FETCH_FAVOURITES_REMOVE_ALL, () => true),
  /** Carries the codes that were there at the press. */
  removeAllFavouritesSuccess: withPayload<readonly string[]>(T.FETCH_FAVOURITES_REMOVE_ALL_SUCCESS),
  removeAllFavouritesFailure: withError(T.FETCH_FAVOURITES_REMOVE_ALL_FAILURE),

  getWishlistProducts: withPayload<ProductsRequest>(T.FETCH_WISHLIST_PRODUCTS_REQUEST),
  getWishlistProductsSuccess: withPayload<readonly SearchProduct[]>(T.FETCH_WISHLIST_PRODUCTS_SUCCESS),
  getWishlistProductsFailure: withError(T.FETCH_WISHLIST_PRODUCT_FAILURE),
  /** Takes a product of the list, which was just moved to the basket. */
  setMoveToBasket: withPayload<Pick<SearchProduct, 'id'>>(T.SET_MOVE_TO_BASKET),
};
