/*
 * Turns the impression reports in a Monetate answer into analytics events, one dispatch for each
 * report that is present. Reports of all actions are flattened into one list first. Tags can only
 * switch a destination off: without 'NoGA' or 'NoCS' both flags stay true.
 */
import { asList } from '#/config/configValues';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { StoreProviderService } from '#/events/StoreProviderService';
import type { MonetateResponse } from '../models/MonetateResponse';

/** Tells analytics which variant of each experience the shopper was given. */
export function trackMonetateEvent({ actions }: MonetateResponse): void {
  for (const impression of actions.flatMap(({ impressionReporting }) => impressionReporting)) {
    if (!impression) continue;
    const tags = asList(impression.tags);
    StoreProviderService.getStore()?.dispatch({
      ...AnalyticsActions.trackMonetateImpressionEvent({
        event: 'Monetate',
        eventAction: impression.experience_label,
        eventLabel: impression.variant_label,
        isGARequired: !tags.includes('NoGA'),
        isCSRequired: !tags.includes('NoCS'),
      }),
    });
  }
}
