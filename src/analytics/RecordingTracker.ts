import type { AnalyticsEvent } from '#/events/TrackingAction';
import { redact } from '#/http/redact';
import { recordEvent } from '#/platform/vendors/eventRecord';

/** Writes every event down, without the credentials it may hold, where this platform keeps a record. */
export const RecordingTracker = {
  trackEvent: (event: AnalyticsEvent): void => recordEvent?.(redact(event)),
};
