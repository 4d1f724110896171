import type { Store } from 'redux';
import { AnalyticsUtils } from '#/analytics/AnalyticsUtils';
import { AnalyticsActions } from '#/events/AnalyticsActions';

/** Tells the search service that the shopper buys this product, and which search has led to it. */
export async function trackConversion({ dispatch }: Store, code: string, queryID?: string): Promise<void> {
  const userToken = await AnalyticsUtils.getUniqueUserId();
  if (userToken) dispatch(AnalyticsActions.trackConversionEvent({ userToken, objectIDs: [code], queryID }));
}
