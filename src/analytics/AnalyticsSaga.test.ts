import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { logger } from '#/utils/logger';
import { watchAnalytics } from './AnalyticsSaga';
import { AnalyticsService } from './AnalyticsService';
import { RecordingTracker } from './RecordingTracker';

jest.mock('./RecordingTracker', () => ({
  RecordingTracker: {
    initialize: jest.fn(async () => {}),
    didInitializeSuccessfully: () => false,
    trackEvent: jest.fn(async () => {}),
  },
}));
const tracker = jest.mocked(RecordingTracker);

const settled = () => new Promise((resolve) => setTimeout(resolve));
const workflows = createSagaMiddleware();
const { dispatch } = createStore(() => null, applyMiddleware(workflows));
workflows.run(watchAnalytics);
const received = () => tracker.trackEvent.mock.calls.map(([event]) => event);

beforeEach(() => jest.clearAllMocks());

test('an event is lost when the trackers do not start, and the next one starts them again', async () => {
  const log = jest.spyOn(logger, 'error').mockImplementation(() => {});
  tracker.initialize.mockRejectedValueOnce(new Error('no network'));
  dispatch(AnalyticsActions.trackSignIn({ type: 'email', profile: { password: 'secret' } }));
  await settled();
  expect(log).toHaveBeenCalledWith(expect.objectContaining({ message: 'Failed to track event' }));
  expect(JSON.stringify(log.mock.calls)).not.toContain('secret');
  expect(AnalyticsService.didInitialize).toBe(false);
  expect(received()).toEqual([]);

  dispatch(AnalyticsActions.trackAppLaunch());
  dispatch(AnalyticsActions.trackSignOut());
  dispatch({ type: 'ANALYTICS/TRACK_EVENT' });
  await settled();
  expect(tracker.initialize).toHaveBeenCalledTimes(2);
  expect(received()).toEqual([{ type: 'appLaunch', payload: {} }, { type: 'sign-out' }]);
});

test('a tracker that fails is no reason to miss the next event', async () => {
  const log = jest.spyOn(logger, 'warn').mockImplementation(() => {});
  tracker.trackEvent.mockRejectedValueOnce(new Error('storage is full'));
  dispatch(AnalyticsActions.trackAppLaunch());
  dispatch(AnalyticsActions.trackSignOut());
  await settled();
  expect(log).toHaveBeenCalledWith('A tracker lost the event appLaunch', expect.any(Error));
  expect(received()).toHaveLength(2);
});

test.each([
  [false, false, 0],
  [true, false, 1],
  [true, true, 1],
])(
  'an impression is sent only when a service wants it (%s, %s)',
  async (isGARequired, isCSRequired, times) => {
    dispatch(
      AnalyticsActions.trackMonetateImpressionEvent({ event: 'Monetate', isGARequired, isCSRequired }),
    );
    await settled();
    expect(received()).toHaveLength(times);
  },
);
