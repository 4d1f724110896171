/** Facets that the app knows by name. */
export const FilterKeys = {
  /** Every key that contains it is a size facet. */
  Size: 'size',
  SizeSystem: 'sizeSystem',
  SizeYear: 'sizeYear',
  SizeMonth: 'sizeMonth',
  SizeRank: 'sizeRank',
  Color: 'color',
  ColorAr: 'color.ar',
  ColorEn: 'color.en',
  Discount: 'percentageDiscount',
  /** No facet of the index: it carries the order. */
  Sort: 'sort',
  Price: 'price',
  /** The whole key ends in "." and the language. */
  CategoryFacet: 'categoryFacetValue',
  CategoryFacetEn: 'categoryFacetValue.en',
  CategoryFacetAr: 'categoryFacetValue.ar',
  AllCategories: 'allCategories',
} as const;
