interface Operations<T> {
  readonly removeAllFavouriteItem: T;
  readonly wishlistProducts: T;
}

/** What this slice needs of a product that the search service found. */
export interface WishlistProduct {
  readonly id: string;
  /** The list then says so in place of the product. */
  readonly moveToBasket: boolean;
}

export interface FavouriteState {
  /** Product codes, newest first; one that was added twice is in here twice. */
  readonly favouriteProductIds: readonly string[];
  /** What the favourites' screen shows: models, whose prices follow the size that is chosen there. */
  readonly wishlistProducts: readonly WishlistProduct[];
  readonly loaders: Operations<boolean>;
  readonly error: Operations<string>;
}

export const initialFavouriteState: FavouriteState = {
  favouriteProductIds: [],
  wishlistProducts: [],
  loaders: { removeAllFavouriteItem: false, wishlistProducts: false },
  error: { removeAllFavouriteItem: '', wishlistProducts: '' },
};
