import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { AnalyticsActions as A } from '#/events/AnalyticsActions';
import { vendorHooks } from '#/platform/vendors/played/recorded';
import { vendorCalls } from '#/testing/vendorCalls';
import { logger } from '#/utils/logger';
import { watchAnalytics } from './AnalyticsSaga';
import { AnalyticsService } from './AnalyticsService';
import * as code from './loadTrackers';

jest.useFakeTimers();
const settled = () => jest.advanceTimersByTimeAsync(5000);
const workflows = createSagaMiddleware();
const { dispatch } = createStore(() => null, applyMiddleware(workflows));
workflows.run(watchAnalytics);
const log = jest.spyOn(logger, 'error').mockImplementation();

test('an event is lost when the trackers’ code cannot be had, and no password is logged with it', async () => {
  jest.spyOn(code, 'loadTrackers').mockRejectedValueOnce(new Error('no network'));
  dispatch(A.trackSignIn({ type: 'email', profile: { password: 'secret' } }));
  await settled();
  expect(log).toHaveBeenCalledWith(expect.objectContaining({ message: 'Failed to track event' }));
  expect(JSON.stringify(log.mock.calls)).not.toContain('secret');
  expect(AnalyticsService.didInitialize).toBe(false);
}, 60_000);

test('the next events start the trackers once, and get past vendors that hang or throw', async () => {
  vendorHooks.__vendorFaults = { tagManager: 'hangs', attribution: 'throws' };
  dispatch(A.trackSignOut());
  dispatch(A.trackProductSearch('hat'));
  dispatch({ type: 'ANALYTICS/TRACK_EVENT' });
  await settled();
  expect(vendorCalls('tagManager').filter(([call]) => call === 'initialize')).toHaveLength(1);
  expect(vendorCalls('marketing')).toMatchObject([['logout'], ['track', 'EVENT_SEARCH', {}]]);
}, 60_000);

test('a vendor whose start failed is started again by the next event, and then no more', async () => {
  dispatch(A.trackSignOut());
  await settled();
  dispatch(A.trackSignOut());
  await settled();
  expect(vendorCalls('attribution').map(([call]) => call)).toEqual(['initialize', 'logout', 'logout']);
});

test.each([
  [false, false],
  [true, false],
  [false, true],
])('an impression goes to those who want it (%s, %s)', async (isGARequired, isCSRequired) => {
  dispatch(
    A.trackMonetateImpressionEvent({ event: 'Monetate', eventAction: 'L', isGARequired, isCSRequired }),
  );
  await settled();
  expect(vendorCalls('tagManager')).toHaveLength(Number(isGARequired));
  expect(vendorCalls('experience')).toEqual(isCSRequired ? [['dynamicVariable', 'AB_Mon_L', '']] : []);
});
