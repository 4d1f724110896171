/** A facet that a listing may offer. */
export interface AllowedFacet {
  readonly key: string;
  readonly title: string;
}

const facets = [
  ['color', 'Color', 'اللون'],
  ['sizeSystem', 'Size', 'المقاس'],
  ['manufacturerName', 'Brand', 'العلامات التجارية'],
  ['badge.title', 'Browse', 'تصفح'],
  ['sizeNumeric', 'Numeric', 'المقاس بالأرقام'],
  ['sizeYear', 'Year', 'السنة'],
  ['sizeMonth', 'Month', 'شهر'],
  ['type', 'Type', 'النوع'],
  ['shape', 'Shape', 'الشكل'],
  ['pattern', 'Pattern', 'نقش'],
  ['fit', 'Fit', 'المطابقة للجسم'],
  ['style', 'Style', 'التصميم'],
  ['sleevelength', 'Sleeve Length', 'طول الأكمام'],
  ['percentageDiscount', 'Discount Range', 'تشكيلة الخصومات'],
] as const;

/** What a listing offers, in this order, when its category names no facets. */
export const allowedFacets = {
  allowedFacetsEn: facets.map(([key, title]): AllowedFacet => ({ key, title })),
  allowedFacetsAr: facets.map(([key, , title]): AllowedFacet => ({ key, title })),
};
