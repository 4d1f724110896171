import { useStore } from 'react-redux';
import { AnalyticsUtils } from '#/analytics/AnalyticsUtils';
import { useStableCallback } from '#/components/hooks/useStableCallback';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { CommonActions } from '#/events/CommonActions';
import type { SearchProduct } from '#/features/search/models/SearchProduct';
import type { SearchResponse } from '#/features/search/models/SearchResponse';
import { SearchSelector } from '#/features/search/SearchSelector';
import { openProduct } from '#/links/openProduct';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { listingEvents } from '../listingEvents';
import type { WithSearch } from '../useStack';

interface Listing {
  readonly stack: string;
  readonly title: string;
  readonly answer?: SearchResponse;
  /** What product pages are told of where the shopper comes from. */
  readonly origin: string;
}

/** Reports a tap on the product at this place of the whole list, and opens its page. */
export function useProductTap({ stack, title, answer, origin }: Listing) {
  const store = useStore<WithSearch>();
  const navigation = useAppNavigation();

  return useStableCallback((product: SearchProduct, position: number, hasRatings: boolean) => {
    const { dispatch } = store;
    const criteria = SearchSelector.getSearchCriteria(store.getState(), stack);
    const fromComponentID = title || answer?.firstLevelCategory || criteria?.facets[0]?.value || 'PLP';
    dispatch(AnalyticsActions.trackProductClicked({ product, position, fromComponentID }));
    dispatch(listingEvents.productTapped());
    if (hasRatings) dispatch(listingEvents.ratedProductTapped());
    AnalyticsUtils.getUniqueUserId().then((userToken) => {
      const click = { queryID: product.queryId, objectIDs: [product.id], positions: [position + 1] };
      if (userToken) dispatch(AnalyticsActions.trackAlgoliaClickEvent({ userToken, ...click }));
    });

    const params = {
      code: product.id,
      name: product.name,
      stackName: origin,
      fromScreen: origin,
      hasRatings,
      queryId: product.queryId,
    };
    if (!product.isGiftCardProduct) return openProduct(navigation, params);
    dispatch(CommonActions.resetProductState());
    navigation.push(RouteNames.giftCardDetails, params);
  });
}
