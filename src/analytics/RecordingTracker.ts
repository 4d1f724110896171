import { redact } from '#/http/redact';
import { recordEvent } from '#/platform/eventRecord';
import { logger } from '#/utils/logger';
import type { AnalyticsTracker } from './AnalyticsTracker';

/** Writes every event down, without the credentials it may hold, where this platform keeps a record. */
export const RecordingTracker: AnalyticsTracker = {
  initialize: async () => {},
  didInitializeSuccessfully: () => true,
  async trackEvent(event) {
    try {
      recordEvent?.(redact(event));
    } catch (error) {
      logger.warn(`The event ${event.type} was not recorded`, error);
    }
  },
};
