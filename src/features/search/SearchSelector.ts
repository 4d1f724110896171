import isEqual from 'fast-deep-equal';
import { Filter } from './Filter';
import type { FilterGroup } from './FilterGroup';
import { type FacetSelection, FilterHelper } from './FilterHelper';
import { FilterKeys } from './FilterKeys';
import { SearchButtonType } from './SearchButtonType';
import type { SearchCriteria } from './SearchCriteria';
import { initialStackSearchState, type SearchState, type StackSearchState } from './SearchState';
import { SearchUtils } from './SearchUtils';

interface WithSearch {
  readonly search: SearchState;
}
type Selections = readonly FacetSelection[];
type DisplayOrders = Readonly<Record<string, number>>;

const entryOf = (state: WithSearch, stack: string): StackSearchState | undefined =>
  state.search.byStack[stack];
const orInitial = (state: WithSearch, stack: string) => entryOf(state, stack) ?? initialStackSearchState;

/** Works a thing out once for each record, so that its readers are not drawn again while the record stays. */
function oncePer<R extends object, T>(make: (record: R) => T): (record: R) => T {
  const made = new WeakMap<R, T>();
  return (record) => {
    if (!made.has(record)) made.set(record, make(record));
    return made.get(record) as T;
  };
}

const isCategory = ({ key }: { readonly key: string }) => key.includes(FilterKeys.CategoryFacet);

/** What a link asks for without a chip is what its listing is about, and no filter. */
const subjectOf = ({ facets }: SearchCriteria) => facets.filter((facet) => !SearchUtils.hasChip(facet));

/** The subject outlasts the filters, and only gives way to a choice of the same kind. */
const withSubject = oncePer((criteria: SearchCriteria) =>
  oncePer((chosen: Selections): Selections => {
    const lost = subjectOf(criteria).filter(({ key }) => chosen.every((facet) => facet.key !== key));
    return lost.length > 0 ? [...chosen, ...lost] : chosen;
  }),
);

const filtersByButton = oncePer((filters: readonly Filter[]) =>
  oncePer((chosen: Selections) => {
    const copies = filters.map((filter) => filter.copy());
    FilterHelper.setOptionIsActive(copies, chosen);
    return {
      category: copies.filter(isCategory),
      refine: FilterHelper.isSizeFilterPresent(copies)
        ? FilterHelper.transformSizeFilters(copies)
        : FilterHelper.removeSizeAndCategoryFilters(copies),
    };
  }),
);

/** Options without a place of their own come first, as they stood. */
const inDisplayOrder = oncePer((orders: DisplayOrders) =>
  oncePer((filter: Filter): Filter => {
    if (!filter.options.some(({ key }) => orders[key] > 0)) return filter;
    const options = filter.options.map((option) =>
      Object.assign(option.copy(), { displayOrder: orders[option.key] || option.displayOrder }),
    );
    options.sort((a, b) => a.displayOrder - b.displayOrder);
    return new Filter(filter.key, filter.title, filter.type, options);
  }),
);

function getRefineActiveFilters(state: WithSearch, stack: string): Selections {
  const { searchCriteria, refine } = orInitial(state, stack);
  return withSubject(searchCriteria)(refine.refineActiveFilters);
}

function getSearchActiveFilters(state: WithSearch, stack: string): Selections {
  const { searchCriteria, refine } = orInitial(state, stack);
  return withSubject(searchCriteria)(refine.searchActiveFilters);
}

/** With the pending choices ticked and the sizes as one group. */
function getFilters(state: WithSearch, buttonType: string, stack: string): readonly (Filter | FilterGroup)[] {
  const filters = filtersByButton(orInitial(state, stack).refine.filters)(
    getRefineActiveFilters(state, stack),
  );
  return buttonType === SearchButtonType.category ? filters.category : filters.refine;
}

function getSubCategoryInformation(state: WithSearch, stack: string): DisplayOrders | null | undefined {
  const entry = entryOf(state, stack);
  return entry ? entry.subCategoryInformation.data : null;
}

/**
 * Reads the `search` slice. What a selector gives keeps its identity until the stack's state changes, so
 * `useSelector` serves for all of them, and no reader may change it.
 */
export const SearchSelector = {
  getFilters,
  getFilterForFacet(state: WithSearch, facetKey: string, buttonType: string, stack: string) {
    const filter = getFilters(state, buttonType, stack).find(({ key }) => key === facetKey);
    const orders = getSubCategoryInformation(state, stack);
    return orders && filter instanceof Filter ? inDisplayOrder(orders)(filter) : filter;
  },
  getSubCategoryInformation,
  isCategoryPresent: (state: WithSearch, stack: string) =>
    orInitial(state, stack).refine.filters.some(isCategory),

  isRefining: (state: WithSearch, stack: string) => orInitial(state, stack).loaders.refine,
  hasRefineError: (state: WithSearch, stack: string) => orInitial(state, stack).error.refine,
  getTotalHitsForRefine: (state: WithSearch, stack: string) => orInitial(state, stack).refine.totalHits,
  getRefineActiveFilters,
  getSearchActiveFilters,
  /** Whether "Clear all" takes the chosen filter away. */
  isClearable: (state: WithSearch, stack: string, chosen: FacetSelection) =>
    !isCategory(chosen) &&
    !subjectOf(orInitial(state, stack).searchCriteria).some((asked) => isEqual(asked, chosen)),
  getSearchCriteria: (state: WithSearch, stack: string) => entryOf(state, stack)?.searchCriteria ?? null,

  /**
   * Names the products that the stack's listing is to show. The applied filters can change without a reload:
   * a page belongs behind the pages before it only while this is the same.
   */
  getResultsKey(state: WithSearch, stack: string): string {
    const { searchCriteria } = orInitial(state, stack);
    const chosen = getSearchActiveFilters(state, stack).map(({ key, value }) => JSON.stringify([key, value]));
    return JSON.stringify([
      searchCriteria.query ?? '',
      searchCriteria.categoryId ?? '',
      ...new Set(chosen.sort()),
    ]);
  },

  getSearchQueryId: (state: WithSearch) => state.search.searchQueryId,
  getOnLoadedBestSeller: (state: WithSearch) => state.search.loadBestSellerFilter.status,
};
