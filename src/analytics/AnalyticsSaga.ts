import { takeEvery } from 'redux-saga/effects';
import { AnalyticsActionTypes } from '#/events/AnalyticsActionTypes';
import type { AnalyticsEvent } from '#/events/TrackingAction';
import { redact } from '#/http/redact';
import { logger } from '#/utils/logger';
import { AnalyticsService } from './AnalyticsService';
import { RecordingTracker } from './RecordingTracker';

const handler = (send: (event: AnalyticsEvent) => void, message: string) =>
  async function handle({ payload: event }: { type: string; payload?: AnalyticsEvent }): Promise<void> {
    if (!event) return;
    try {
      RecordingTracker.trackEvent(event);
      if (!AnalyticsService.didInitialize) await AnalyticsService.initializeTrackers();
      send(event);
    } catch (error) {
      logger.error(redact({ message, event, error }));
    }
  };

export function* watchAnalytics() {
  yield takeEvery(
    AnalyticsActionTypes.TRACK_EVENT,
    handler((event) => AnalyticsService.trackEvent(event), 'Failed to track event'),
  );
  yield takeEvery(
    AnalyticsActionTypes.TRACK_MONETATE_EVENT,
    handler((event) => AnalyticsService.trackMonetateEvent(event), 'Failed to track monetate event'),
  );
}
