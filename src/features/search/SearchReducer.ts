import { CommonActionTypes } from '#/events/CommonActions';
import { plainSlice, slice } from '../slice';
import { carriedFilters } from './carriedFilters';
import type { FacetSelection } from './FilterHelper';
import { FilterKeys } from './FilterKeys';
import { SearchActions as A } from './SearchActions';
import { SearchHelper } from './SearchHelper';
import {
  initialSearchState,
  initialStackSearchState,
  type SearchState,
  type StackSearchState,
} from './SearchState';

type Refine = StackSearchState['refine'];
type Selections = readonly FacetSelection[];

const { stores, on, reducer } = plainSlice(initialSearchState);
const { starts, ends, clears, keeps } = slice(initialStackSearchState);

const entryOf = ({ byStack }: SearchState, stack: string) => byStack[stack] ?? initialStackSearchState;

const withEntry = (state: SearchState, stack: string, entry: StackSearchState): SearchState => ({
  ...state,
  byStack: { ...state.byStack, [stack]: entry },
});

/** Changes the entry of the stack that the action names; the first change makes the entry. */
const inStack =
  <P extends string | { readonly stack: string }>(
    ...changes: readonly ((entry: StackSearchState, carried: P) => StackSearchState)[]
  ) =>
  (state: SearchState, carried: P): SearchState => {
    const stack = typeof carried === 'string' ? carried : carried.stack;
    return withEntry(
      state,
      stack,
      changes.reduce((entry, change) => change(entry, carried), entryOf(state, stack)),
    );
  };

const refines =
  <P>(change: (refine: Refine, carried: P) => Partial<Refine>) =>
  (entry: StackSearchState, carried: P): StackSearchState => ({
    ...entry,
    refine: { ...entry.refine, ...change(entry.refine, carried) },
  });

const both = (list: Selections) => ({ refineActiveFilters: list, searchActiveFilters: list });

/**
 * Chosen filters are one list wherever a list was handed on (from what is edited to what is shown and back, and
 * from stack to stack): what is taken out of it is gone everywhere.
 */
function removeFilter(state: SearchState, facet: FacetSelection, stack: string): SearchState {
  const entry = entryOf(state, stack);
  const shared = entry.refine.refineActiveFilters;
  const left = SearchHelper.removeFilter(shared, facet);
  const follow = (list: Selections) => (list === shared ? left : list);
  const { byStack } = withEntry(state, stack, entry);
  const following = (other: StackSearchState): StackSearchState => {
    const { refineActiveFilters: pending, searchActiveFilters: applied } = other.refine;
    if (pending !== shared && applied !== shared) return other;
    const lists = { refineActiveFilters: follow(pending), searchActiveFilters: follow(applied) };
    return { ...other, refine: { ...other.refine, ...lists } };
  };
  return {
    ...state,
    byStack: Object.fromEntries(Object.entries(byStack).map(([name, other]) => [name, following(other)])),
  };
}

export const searchReducer = reducer([
  on(
    A.updateSearchCriteria,
    inStack((entry, { searchCriteria }) => ({ ...entry, searchCriteria })),
  ),
  on(A.copySearchData, (state, { fromStack, toStack }) =>
    withEntry(state, toStack, entryOf(state, fromStack)),
  ),
  on(
    A.getSubCategoryInformationSuccess,
    inStack((entry, subCategoryInformation) => ({ ...entry, subCategoryInformation })),
  ),
  on(A.setSearchQueryId, stores('searchQueryId')),
  on(A.updateOnloadBestSellerFilter, stores('loadBestSellerFilter')),
  on(CommonActionTypes.RESET_SEARCH_STACK_STATE, (state, stack) =>
    withEntry(state, stack as string, initialStackSearchState),
  ),

  on(A.refineSearch, inStack(starts('refine'), clears('refine'))),
  on(
    A.refineSearchSuccess,
    inStack(
      ends('refine'),
      refines(({ filters, refineActiveFilters }, { data }) => ({
        filters: carriedFilters(filters, data, refineActiveFilters),
        totalHits: data.totalHits,
      })),
    ),
  ),
  on(
    A.refineSearchFailure,
    inStack(ends('refine'), (entry, { error }) => keeps('refine')(entry, error)),
  ),

  on(A.refineInit, inStack(refines((refine) => ({ refineActiveFilters: refine.searchActiveFilters })))),
  on(A.applyFilter, inStack(refines((refine) => ({ searchActiveFilters: refine.refineActiveFilters })))),
  on(
    A.addFilter,
    inStack(
      refines((refine, { facet }) => ({
        refineActiveFilters: SearchHelper.addFilter(refine.refineActiveFilters, facet),
      })),
    ),
  ),
  on(
    A.addMultipleFilters,
    inStack(
      refines((refine, { facets }) => ({
        refineActiveFilters: [...refine.refineActiveFilters, ...facets],
        searchActiveFilters: [...refine.searchActiveFilters, ...facets],
      })),
    ),
  ),
  on(A.removeFilter, (state, { facet, stack }) => removeFilter(state, facet, stack)),
  on(
    A.clearFacetFilters,
    inStack(
      refines((refine, { facetKey }) =>
        both(SearchHelper.clearFacetFilters(refine.refineActiveFilters, facetKey)),
      ),
    ),
  ),
  // The category is what the listing is about, not a filter of it.
  on(
    A.clearAllFilters,
    inStack(
      refines((refine) => {
        const category = refine.refineActiveFilters.find(({ key }) => key.includes(FilterKeys.CategoryFacet));
        return both(category ? [category] : []);
      }),
    ),
  ),
]);
