import type { SearchProduct } from '../search/models/SearchProduct';

interface Operations<T> {
  readonly productCodes: T;
  readonly removeAllFavouriteItem: T;
  readonly wishlistProducts: T;
}

export interface FavouriteState {
  /** Product codes, newest first. */
  readonly favouriteProductIds: readonly string[];
  /** What the favourites' screen or the basket shows of them, as models. */
  readonly wishlistProducts: readonly SearchProduct[];
  readonly loaders: Operations<boolean>;
  readonly error: Operations<string>;
}

export const initialFavouriteState: FavouriteState = {
  favouriteProductIds: [],
  wishlistProducts: [],
  loaders: { productCodes: false, removeAllFavouriteItem: false, wishlistProducts: false },
  error: { productCodes: '', removeAllFavouriteItem: '', wishlistProducts: '' },
};
