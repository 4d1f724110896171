import { firstLink } from '../../device/firstLink';
import { branch } from './branch';
import { facebookEvents } from './facebookEvents';
import { firebaseTags } from './firebaseTags';
import { moengage } from './moengage';

const mockCall = jest.fn();
jest.mock('react-native-fbsdk-next', () => ({
  Settings: { setAdvertiserTrackingEnabled: mockCall },
  AppEventsLogger: { logEvent: mockCall },
}));
let mockLinks: { onOpenStart(): void; onOpenComplete(delivery: object): void };
jest.mock('react-native-branch', () => ({
  default: {
    subscribe(listeners: typeof mockLinks) {
      mockLinks = listeners;
    },
  },
}));
jest.mock('@react-native-firebase/analytics', () => ({ getAnalytics: () => 'app', logEvent: mockCall }));
jest.mock('react-native-moengage', () => ({
  default: { initialize() {}, trackEvent: (name: string) => mockCall(name) },
  MoEProperties: class {
    addDateAttribute = mockCall;
  },
}));
beforeEach(() => mockCall.mockClear());

test.each([
  ['0', false],
  ['false', false],
  ['', false],
  ['1', true],
  [true, true],
])('advertiser tracking configured as %j is %s', (value, isOn) => {
  facebookEvents.setAdvertiserTrackingEnabled(value);
  expect(mockCall.mock.calls).toEqual([[isOn]]);
});

test('an app event without a value keeps its parameters', () => {
  facebookEvents.logEvent('search', undefined, { a: 1 });
  expect(mockCall.mock.calls).toEqual([['search', { a: 1 }]]);
});

test('a nested record becomes an event that Firebase takes', () => {
  const ecommerce = { add: { actionField: { step: 1 }, products: [{ id: 'S1', price: '49.95' }] } };
  firebaseTags.pushEvent({ event: 'Cart/Landing page', ecommerce }, true);
  expect(mockCall.mock.calls).toEqual([
    ['app', 'Cart_Landing_page', { step: 1, items: [{ item_id: 'S1', price: 49.95 }], interaction: 1 }],
  ]);
});

test('what describes an order goes out with the next event, once; a campaign is Firebase’s own event', () => {
  firebaseTags.pushEvent({ event: 'OpenScreen', promoApplied: 'Yes' }, false);
  firebaseTags.pushEvent({ event: 'OpenScreen', login: 'Guest' }, false);
  firebaseTags.pushEvent({ campaignName: 'Eid', campaignSource: 'mail', campaignMedium: 'push' }, false);
  firebaseTags.pushEvent({ event: 'transaction' }, true);
  firebaseTags.pushEvent({ event: 'OpenScreen', screenName: 'Home' }, false);
  expect(mockCall.mock.calls).toEqual([
    ['app', 'campaign_details', { campaign: 'Eid', source: 'mail', medium: 'push' }],
    ['app', 'transaction', { promoApplied: 'Yes', login: 'Guest', interaction: 1 }],
    ['app', 'OpenScreen', { screenName: 'Home', interaction: 0 }],
  ]);
});

test('an order goes out in the shop’s own form, and once as the event that counts as revenue', () => {
  const actionField = { id: '700', revenue: 259.9, tax: 12, Absolutevalue: 'AED244.9' };
  const ecommerce = { purchase: { actionField, products: [{ id: 'S1', price: '49.95', quantity: 2 }] } };
  firebaseTags.pushEvent({ event: 'transaction', screenName: 'Thank You', ecommerce }, true);
  firebaseTags.pushEvent({ event: 'OpenScreen', screenName: 'Home' }, false);
  const items = [{ item_id: 'S1', price: 49.95, quantity: 2 }];
  expect(mockCall.mock.calls).toEqual([
    ['app', 'transaction', { screenName: 'Thank You', ...actionField, items, interaction: 1 }],
    ['app', 'purchase', { transaction_id: '700', value: 259.9, currency: 'AED', items }],
    ['app', 'OpenScreen', { screenName: 'Home', interaction: 0 }],
  ]);
});

test('a banner’s slot is not sent as an index, which Android would read as 0', () => {
  firebaseTags.pushEvent({ event: 'promoView', promotions: [{ id: 'B1', position: 'Slot3' }] }, true);
  expect(mockCall.mock.calls[0][2].items).toEqual([{ promotion_id: 'B1', creative_slot: 'Slot3' }]);
});

test('a marketing event waits for the library’s start, and has its date in ISO form', () => {
  moengage.track('EVENT', { general: {}, dates: { Date: '05 Mar 2026' } });
  expect(mockCall).not.toHaveBeenCalled();
  moengage.initialize();
  expect(mockCall.mock.calls).toEqual([['Date', '2026-03-05T00:00:00.000Z'], ['EVENT']]);
});

test.each([
  ['after a first start, the link that the service gives', undefined, [{ $canonical_url: '/old' }]],
  ['after a restart, no link that has been opened', null, []],
  ['after a restart, the link that still waits', '/p/1', [{ '+non_branch_link': '/p/1' }]],
])('%s is opened, and every later one', async (_, next, first) => {
  firstLink.next = next;
  await firstLink.keep();
  const opened: unknown[] = [];
  branch.subscribe(({ params }) => opened.push(params));
  for (const link of ['/old', '/new']) {
    mockLinks.onOpenComplete({
      params: { $canonical_url: link, '+rn_cached_initial_event': link === '/old' },
    });
    await new Promise(setImmediate);
  }
  expect(opened).toEqual([...first, { $canonical_url: '/new' }]);
});

test('a link opens when it is tapped, not when the app comes back', async () => {
  const opened: unknown[] = [];
  branch.subscribe(({ params }) => opened.push(params));
  const link = { params: { '+non_branch_link': 'shop://p/1' } };
  const failure = { error: 'Warning.', params: null };
  for (const [isTapped, delivery] of [
    [true, link],
    [false, link],
    [true, failure],
    [false, link],
    [false, link],
  ] as const) {
    if (isTapped) mockLinks.onOpenStart();
    mockLinks.onOpenComplete(delivery);
    await new Promise(setImmediate);
  }
  expect(opened).toEqual([link.params, {}, link.params]);
});
