import type { Store } from 'redux';
import { AnalyticsUtils } from '#/analytics/AnalyticsUtils';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { SearchSelector } from '#/features/search/SearchSelector';

export type WithSearch = Parameters<typeof SearchSelector.getSearchQueryId>[0];

/** Tells the search service that the last search has led the shopper to buy this product. */
export async function trackConversion(store: Store<WithSearch>, code: string): Promise<void> {
  const queryID = SearchSelector.getSearchQueryId(store.getState());
  const userToken = await AnalyticsUtils.getUniqueUserId();
  if (userToken)
    store.dispatch(AnalyticsActions.trackConversionEvent({ userToken, objectIDs: [code], queryID }));
}
