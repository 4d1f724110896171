export interface FavouriteToggle<Product> {
  /** What the product is to become. */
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
