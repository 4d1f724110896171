import { redact } from '#/http/redact';
import { recordEvent } from '#/platform/vendors/eventRecord';
import type { AnalyticsTracker } from './AnalyticsTracker';

/** Writes every event down, without the credentials it may hold, where this platform keeps a record. */
export const RecordingTracker: AnalyticsTracker = {
  initialize: async () => {},
  didInitializeSuccessfully: () => true,
  async trackEvent(event) {
    recordEvent?.(redact(event));
  },
};
