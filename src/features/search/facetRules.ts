/*
 * Derives from a facet's key alone how its values are chosen: as a range, one at a time, or
 * several together.
 */
import { FilterKeys } from './FilterKeys';
import { FilterType } from './FilterType';

/** What a facet's key says about it. */
export const facetRules = {
  categoryFacetKey: (language: string): string => `${FilterKeys.CategoryFacet}.${language}`,
  // The category matches by its beginning, because its key ends in the language.
  isSingleSelectFacet: (key: string): boolean =>
    key.startsWith(FilterKeys.CategoryFacet) || key === FilterKeys.Discount || key === FilterKeys.Sort,
  getTypeForFilter(key: string): FilterType {
    if (key === FilterKeys.Price) return FilterType.Range;
    return facetRules.isSingleSelectFacet(key) ? FilterType.Single : FilterType.Multiple;
  },
};
