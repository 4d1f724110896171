import type { AnalyticsActionTypes } from './AnalyticsActionTypes';
import type { EventType } from './EventType';

/** What a tracker receives. */
export interface AnalyticsEvent<P = unknown> {
  readonly type: EventType;
  readonly payload?: P;
  readonly category?: string;
}

export interface TrackingAction<P = unknown> {
  readonly type: (typeof AnalyticsActionTypes)[keyof typeof AnalyticsActionTypes];
  readonly payload: AnalyticsEvent<P>;
}
