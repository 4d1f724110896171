import { allowedFacets } from './allowedFacets';
import type { FacetSelection } from './FacetSelection';
import type { Filter } from './Filter';
import { FilterKeys } from './FilterKeys';
import { facetRules } from './facetRules';
import { requestFilters } from './requestFilters';
import { SortOrder } from './SortOrder';
import { sizeFilters } from './sizeFilters';

export type { FacetSelection };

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

/** Without a chosen order the listing is ordered by relevance. */
function getActiveFilterForFacet(active: readonly FacetSelection[], key: string): FacetSelection[] {
  const chosen = active.filter((selection) => selection.key === key);
  return chosen.length === 0 && key === FilterKeys.Sort ? [{ key, value: SortOrder.Relevance }] : chosen;
}

/** The rules about a listing's filters that several places share. */
export const FilterHelper = {
  ...facetRules,
  ...allowedFacets,
  ...requestFilters,
  ...sizeFilters,
  getActiveFilterForFacet,
  /** Ticks the chosen options in the filters themselves, and unticks none. */
  setOptionIsActive(filters: readonly Filter[], active: readonly FacetSelection[]): void {
    for (const { key, options } of filters) {
      const values = getActiveFilterForFacet(active, key).map(({ value }) => value);
      for (const option of options) if (values.includes(option.key)) option.isActive = true;
    }
  },
  getDefaultSortOrder: (): SortOrder => SortOrder.Relevance,
  getSortOrderForIndexName,
  /** Links of the web site choose an order by its name there. */
  sanitizeSearchFilters: (facets: readonly FacetSelection[]): FacetSelection[] =>
    facets.map(({ key, value }) =>
      key === 'index' ? { key: FilterKeys.Sort, value: getSortOrderForIndexName(value) } : { key, value },
    ),
};
