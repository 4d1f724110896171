import { useMemo, useRef } from 'react';
import { shallowEqual, useStore } from 'react-redux';
import { useOnFocus } from '#/components/hooks/useOnFocus';
import { ConfigHelper } from '#/config/ConfigHelper';
import type { FacetSelection } from '#/features/search/FacetSelection';
import { FilterKeys } from '#/features/search/FilterKeys';
import { ListingStack } from '#/features/search/ListingStack';
import { SearchActions } from '#/features/search/SearchActions';
import { SearchSelector } from '#/features/search/SearchSelector';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { type AskedName, routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import type { RefineParams, RefineSelectionParams } from '../../refine/RefineParams';
import { listingEvents } from '../listingEvents';
import type { WithSearch } from '../useStack';

export type ListingFilters = ReturnType<typeof useListingFilters>;

/** Every way in which the shopper narrows or orders a listing. */
export function useListingFilters(stack: string, search: () => void) {
  const store = useStore<WithSearch>();
  const navigation = useAppNavigation();
  const refineTaps = useRef(0);

  // However the refine screens were left, the chips name only what the products were searched with.
  useOnFocus(() => {
    const pending = SearchSelector.getRefineActiveFilters(store.getState(), stack);
    if (shallowEqual(pending, SearchSelector.getSearchActiveFilters(store.getState(), stack))) return;
    store.dispatch(SearchActions.refineInit(stack));
    store.dispatch(SearchActions.refineSearch(stack));
  });

  return useMemo(() => {
    const { dispatch } = store;
    const inTab = <Name extends AskedName>(name: Name) => routeInStack(navigation.stackId, name);
    const openListing = (stackName: string) =>
      navigation.push(inTab(RouteNames.productSearch), { stackName });
    function reload(): void {
      refineTaps.current = 0;
      search();
    }
    const refineParams: RefineParams = {
      stackName: stack,
      onShowAllTapped: reload,
      onCategorySelectedCallback: openListing,
    };

    function apply(facet: FacetSelection): void {
      dispatch(SearchActions.addFilter(facet, stack));
      dispatch(SearchActions.applyFilter(stack));
      reload();
    }

    function pickCategory(category: FacetSelection): void {
      const derived = ListingStack.pickCategory(dispatch, stack, category);
      if (ConfigHelper.isVisualNavigationEnabled())
        dispatch(listingEvents.categoryPictureTapped(category.value));
      dispatch(listingEvents.categoryPicked(category.value));
      openListing(derived);
    }

    return {
      pickCategory,
      sortBy(order: string): void {
        const facet = { key: FilterKeys.Sort, value: order };
        dispatch(listingEvents.sorted(facet));
        apply(facet);
      },
      chooseInline(facet: FacetSelection): void {
        const applied = SearchSelector.getSearchActiveFilters(store.getState(), stack);
        if (facet.key.includes(FilterKeys.CategoryFacet)) pickCategory(facet);
        else if (applied.some((chosen) => shallowEqual(chosen, facet))) reload();
        else {
          apply(facet);
          dispatch(listingEvents.inlineFilterChosen(facet));
          dispatch(listingEvents.inlineFilterApplied());
        }
      },
      remove(facet: FacetSelection): void {
        // Pending and applied filters are then one list, and lose it together.
        dispatch(SearchActions.refineInit(stack));
        dispatch(SearchActions.removeFilter(facet, stack));
        reload();
      },
      clearAll(): void {
        dispatch(SearchActions.clearAllFilters(stack));
        reload();
      },
      openRefine(): void {
        dispatch(SearchActions.refineInit(stack));
        refineTaps.current += 1;
        dispatch(listingEvents.refineOpened(refineTaps.current));
        navigation.navigate(inTab(RouteNames.searchRefine), refineParams);
      },
      openAllOptions(facetKey: string): void {
        const params: RefineSelectionParams = { ...refineParams, facetKey };
        navigation.navigate(inTab(RouteNames.searchRefineSelection), params);
        dispatch(listingEvents.allOptionsOpened(facetKey));
      },
    };
  }, [store, navigation, stack, search]);
}
