export interface FavouriteToggle<Product> {
  /** True to add the product to the favourites, false to remove it. */
  readonly isFavourite: boolean;
  readonly productId: string;
  readonly product?: Product;
}

export interface FavouriteOptions<Product = unknown> {
  readonly isFavourite?: boolean;
  toggleLike(toggle: FavouriteToggle<Product>): void;
  readonly productId: string;
  readonly product?: Product;
  /** "left" is where the line starts. */
  readonly favIconPosition?: 'left' | 'right';
}
