import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { CommonActions } from '#/events/CommonActions';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';
import { ListingStack } from '#/features/search/ListingStack';
import { SearchActions } from '#/features/search/SearchActions';
import { SearchSelector } from '#/features/search/SearchSelector';
import type { ListingParams } from '#/links/ListingParams';
import { StackNames } from '#/navigation/StackNames';
import { watchAppState } from '#/platform/device/appState';
import type { WithSearch } from '../useStack';

/** Starts the listing's search in its own stack: when it opens, and when it is sent to with other criteria. */
export function useOpening(stack: string, params: ListingParams, reload: () => void): void {
  const store = useStore<WithSearch>();
  const { stackName = StackNames.search, searchCriteria, isResetSearchProducts } = params;
  useEffect(() => {
    const { dispatch } = store;
    for (const action of ListingStack.open(stack, stackName, searchCriteria)) dispatch(action);
    /** By what the shopper has set since, if anything. */
    function start() {
      dispatch(SearchActions.getSubCategoryInformationSuccess(null, stack));
      reload();
      dispatch(RecommendationActions.getSearchRecommondation());
      if (SearchSelector.getSearchCriteria(store.getState(), stack)?.categoryId)
        dispatch(SearchActions.getSubCategoryInformation(stack));
    }
    start();

    let wasAway = false;
    const stopWatching = watchAppState((state) => {
      if (state === 'active' && wasAway && isResetSearchProducts) start();
      wasAway = state === 'inactive' || state === 'background';
    });
    return () => {
      stopWatching();
      dispatch(CommonActions.resetSearchStackState(stack));
    };
  }, [store, stack, stackName, searchCriteria, isResetSearchProducts, reload]);
}
