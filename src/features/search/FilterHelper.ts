import { FilterKeys } from './FilterKeys';
import { FilterType } from './FilterType';
import { SortOrder } from './SortOrder';

/** One chosen value of a listing's filters. */
export interface FacetSelection {
  readonly key: string;
  readonly value: string;
}

/** The web site's names of the orders. */
const webSorts: Readonly<Record<string, SortOrder>> = {
  'createdDate-desc': SortOrder.NewArrivals,
  'recent-products': SortOrder.NewArrivals,
  discount: SortOrder.Discount,
  'price-revers': SortOrder.PriceHighToLow,
  price: SortOrder.PriceLowToHigh,
  bestseller: SortOrder.BestSeller,
};

const getSortOrderForIndexName = (name: string): SortOrder =>
  Object.hasOwn(webSorts, name) ? webSorts[name] : SortOrder.Relevance;

const isSingleSelectFacet = (key: string): boolean =>
  key.startsWith(FilterKeys.CategoryFacet) || key === FilterKeys.Discount || key === FilterKeys.Sort;

/** The rules about a listing's filters that several places share. */
export const FilterHelper = {
  isSingleSelectFacet,
  getTypeForFilter(key: string): FilterType {
    if (key === FilterKeys.Price) return FilterType.Range;
    return isSingleSelectFacet(key) ? FilterType.Single : FilterType.Multiple;
  },
  getSortOrderForIndexName,
  /** Links of the web site choose an order by its name there. */
  sanitizeSearchFilters: (facets: readonly FacetSelection[]): FacetSelection[] =>
    facets.map(({ key, value }) =>
      key === 'index' ? { key: FilterKeys.Sort, value: getSortOrderForIndexName(value) } : { key, value },
    ),
};
