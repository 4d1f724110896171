import { CommonActions } from '#/events/CommonActions';
import type { Action } from '../actionCreators';
import type { FacetSelection } from './FacetSelection';
import { SearchActions } from './SearchActions';
import type { SearchCriteria } from './SearchCriteria';

/**
 * Listings lie on top of each other in one tab. Each keeps its search under a name of its own, so that none
 * that opens or closes touches the one beneath it; the name that it was opened with only hands a search over.
 */
export const ListingStack = {
  /** A "-" of the route's key would pass for a category pick. */
  nameOf: (stackName: string, routeKey: string): string => `${stackName}@${routeKey.replaceAll('-', '.')}`,

  /**
   * Fills a listing's own stack from its criteria. Without any, and after a category pick (a name with "-"),
   * it takes over what its opener left under `stackName`.
   */
  open(ownStack: string, stackName: string, criteria?: SearchCriteria): readonly Action[] {
    const reset = CommonActions.resetSearchStackState(ownStack);
    if (!criteria || stackName.includes('-'))
      return [reset, SearchActions.copySearchData(stackName, ownStack)];
    return [
      reset,
      SearchActions.updateSearchCriteria(criteria, ownStack),
      SearchActions.addMultipleFilters(criteria.facets, ownStack),
    ];
  },

  /** Leaves a copy of the stack's search, narrowed to the category, for a new listing. Gives the copy's name. */
  pickCategory(dispatch: (action: Action) => void, stack: string, category: FacetSelection): string {
    const derived = `${stack}-${category.value}`;
    dispatch(SearchActions.copySearchData(stack, derived));
    dispatch(SearchActions.addFilter(category, derived));
    dispatch(SearchActions.applyFilter(derived));
    return derived;
  },
};
