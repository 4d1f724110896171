import type { AnalyticsActionTypes } from './AnalyticsActionTypes';
import type { EventType } from './EventType';

/** What a tracker receives. */
export interface AnalyticsEvent<P = unknown> {
  readonly type: EventType;
  readonly payload?: P;
  readonly category?: string;
}

// Not an interface: the store's `dispatch` would not take it.
export type TrackingAction<P = unknown> = {
  readonly type: (typeof AnalyticsActionTypes)[keyof typeof AnalyticsActionTypes];
  readonly payload: AnalyticsEvent<P>;
};
