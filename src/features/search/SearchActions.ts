/*
 * Provides the creators for search actions, from changing a stack's criteria and filters to
 * reporting how a request ended. Those with several arguments gather them into an object under
 * fixed names, while those with a single string take it as it is. The stack name links the steps
 * of one search: `ListingStack`, for example, copies a search to a new name, adds a filter under
 * that name and then applies it there.
 */
import { type ActionCreator, prepared, withPayload } from '../actionCreators';
import type { Filter } from './Filter';
import type { FacetSelection } from './FilterHelper';
import { SearchActionTypes } from './SearchActionTypes';
import type { SearchCriteria } from './SearchCriteria';

const { SEARCH, REFINE } = SearchActionTypes;

/** What a stack keeps of a search's answer. */
interface RefineAnswer {
  /**
   * Only the list is readonly: `FilterHelper.setOptionIsActive` ticks options in place, so whoever
   * holds the same filters sees the change.
   */
  readonly facets: readonly Filter[];
  readonly totalHits: number;
}
interface StackFailure {
  readonly error: string;
  readonly stack: string;
}

/**
 * The details sit under `error`, so the message is found at `error.error`: "Timeout" for stack "a"
 * gives `{ type, error: { error: 'Timeout', stack: 'a' } }`. `Object.assign` puts the type on the
 * function itself, so it can be read without creating an action.
 */
const failure = (type: string): ActionCreator<StackFailure, [message: string, stack: string]> =>
  Object.assign((error: string, stack: string) => ({ type, error: { error, stack } }), { type });

/** Almost all of them name the stack that they are about. */
export const SearchActions = {
  updateSearchCriteria: prepared(
    SEARCH.UPDATE_SEARCH_CRITERIA,
    (searchCriteria: SearchCriteria, stack: string) => ({ searchCriteria, stack }),
  ),
  copySearchData: prepared(SEARCH.COPY_SEARCH_DATA, (fromStack: string, toStack: string) => ({
    fromStack,
    toStack,
  })),
  getSubCategoryInformation: withPayload<string>(SEARCH.GET_SUBCATEGORY_INFORMATION),
  getSubCategoryInformationSuccess: prepared(
    SEARCH.GET_SUBCATEGORY_INFORMATION_SUCCESS,
    (data: Readonly<Record<string, number>> | null, stack: string) => ({ data, stack }),
  ),
  getSubCategoryInformationFailure: failure(SEARCH.GET_SUBCATEGORY_INFORMATION_FAILURE),
  setSearchQueryId: withPayload<string>(SEARCH.SET_SEARCH_QUERYID),

  refineInit: withPayload<string>(REFINE.REFINE_INIT),
  refineSearch: withPayload<string>(REFINE.REFINE_SEARCH),
  refineSearchSuccess: prepared(REFINE.REFINE_SEARCH_SUCCESS, (data: RefineAnswer, stack: string) => ({
    data,
    stack,
  })),
  refineSearchFailure: failure(REFINE.REFINE_SEARCH_FAILURE),
  addFilter: prepared(REFINE.ADD_FILTER, (facet: FacetSelection, stack: string) => ({ facet, stack })),
  addMultipleFilters: prepared(
    REFINE.ADD_MULTIPLE_FILTERS,
    (facets: readonly FacetSelection[], stack: string) => ({ facets, stack }),
  ),
  removeFilter: prepared(REFINE.REMOVE_FILTER, (facet: FacetSelection, stack: string) => ({ facet, stack })),
  clearFacetFilters: prepared(REFINE.CLEAR_FACET_FILTERS, (facetKey: string, stack: string) => ({
    facetKey,
    stack,
  })),
  clearAllFilters: withPayload<string>(REFINE.CLEAR_ALL_FILTERS),
  applyFilter: withPayload<string>(REFINE.APPLY_FILTERS),
  updateOnloadBestSellerFilter: prepared(REFINE.SET_ONLOAD_BEST_SELLER, (status: boolean) => ({ status })),
};
