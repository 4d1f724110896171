import type { FavouriteState } from './FavouriteState';

interface WithFavourite {
  readonly favourite: FavouriteState;
}

/** Reads the `favourite` slice. */
export const FavouriteSelector = {
  getFavouriteProductsIds: ({ favourite }: WithFavourite) => favourite.favouriteProductIds,
  isFavourite: ({ favourite }: WithFavourite, productId: string) =>
    favourite.favouriteProductIds.includes(productId),
  productCodesLoading: ({ favourite }: WithFavourite) => favourite.loaders.productCodes,
  productCodesError: ({ favourite }: WithFavourite) => favourite.error.productCodes,
  removeAllFavouriteItemsLoading: ({ favourite }: WithFavourite) => favourite.loaders.removeAllFavouriteItem,
  removeAllFavoriteItemsErrorMessage: ({ favourite }: WithFavourite) =>
    favourite.error.removeAllFavouriteItem,
  wishlistProducts: ({ favourite }: WithFavourite) => favourite.wishlistProducts,
  wishlistProductsLoading: ({ favourite }: WithFavourite) => favourite.loaders.wishlistProducts,
  wishlistError: ({ favourite }: WithFavourite) => favourite.error.wishlistProducts,
};
