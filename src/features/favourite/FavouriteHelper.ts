export const FavouriteHelper = {
  removeFromFavourites: (of: {
    readonly productId: string;
    readonly favouriteProductIds?: readonly string[];
  }): string[] => of.favouriteProductIds?.filter((id) => id !== of.productId) ?? [],

  /** One product for each code that has any, in the order of the codes; of several the last counts. */
  sortFavorites<P extends { readonly id: string }>(products: readonly P[], codes: readonly string[]): P[] {
    const byCode = new Map(products.map((product) => [product.id, product]));
    return [...new Set(codes)].flatMap((code) => byCode.get(code) ?? []);
  },
};
