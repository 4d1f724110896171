/** Facets that the app knows by name. */
export const FilterKeys = {
  /** The whole key ends in "." and the language. */
  CategoryFacet: 'categoryFacetValue',
  Discount: 'percentageDiscount',
  Price: 'price',
  Sort: 'sort',
} as const;
