import { AnalyticsActions } from './AnalyticsActions';

test('builders with named fields drop everything else', () => {
  const product = { id: '1', name: 'Bag', concept: 'nimbra' };
  const argument = { product, quantity: 2, password: 'x' };
  expect(AnalyticsActions.trackAddToCart(argument)).toEqual({
    type: 'ANALYTICS/TRACK_EVENT',
    payload: { type: 'add-to-cart', payload: { product, quantity: 2 } },
  });
});

test('events without data carry no payload', () => {
  expect(AnalyticsActions.trackSignOut().payload).not.toHaveProperty('payload');
  expect(AnalyticsActions.trackAppLaunch().payload).toEqual({ type: 'appLaunch', payload: {} });
});

test('an impression takes its own road with its two flags', () => {
  const argument = {
    event: 'Monetate',
    eventAction: 'a',
    eventLabel: 'b',
    isGARequired: true,
    isCSRequired: false,
  };
  expect(AnalyticsActions.trackMonetateImpressionEvent(argument)).toEqual({
    type: 'ANALYTICS/TRACK_MONETATE_EVENT',
    payload: { type: 'track_event', payload: argument },
  });
});

test('a search counts as successful unless said otherwise', () => {
  expect(AnalyticsActions.trackProductSearch('bag').payload.payload).toEqual({
    searchString: 'bag',
    isSuccess: true,
  });
  expect(AnalyticsActions.trackProductSearch('bag', false).payload.payload).toMatchObject({
    isSuccess: false,
  });
});
