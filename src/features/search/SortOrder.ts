/** The orders of a listing, as they are offered. One value is spelt as it was first stored. */
export const SortOrder = {
  BestSeller: 'best-seller',
  NewArrivals: 'new-arrivals',
  Discount: 'discount',
  PriceLowToHigh: 'price-log-to-high',
  PriceHighToLow: 'price-high-to-low',
  Relevance: 'relevance',
} as const;

export type SortOrder = (typeof SortOrder)[keyof typeof SortOrder];
