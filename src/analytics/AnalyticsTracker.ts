import type { AnalyticsEvent } from '#/events/TrackingAction';

export interface AnalyticsTracker {
  initialize(): Promise<void>;
  didInitializeSuccessfully(): boolean;
  /** Acts on the events it knows. Nobody waits for it, and its failures are its own. */
  trackEvent(event: AnalyticsEvent): Promise<void>;
}
