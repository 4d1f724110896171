import type { AnalyticsEvent } from '#/events/TrackingAction';

export interface AnalyticsTracker {
  initialize(): Promise<void>;
  didInitializeSuccessfully(): boolean;
  /** Acts on the events it knows. */
  trackEvent(event: AnalyticsEvent): Promise<void>;
}
