import { subscriptionListener } from '#/analytics/attribution/subscriptionListener';
import { GAEvents } from '#/events/GAEvents';
import { NavigationUtils } from '#/links/NavigationUtils';
import { firstLink } from '../../device/firstLink';
import { outsideLinks } from '../../device/outsideLinks';
import { sdks } from '../sdks';
import { branch } from './branch';
import { facebookEvents } from './facebookEvents';
import { firebaseTags } from './firebaseTags';
import { moengage } from './moengage';

const mockCall = jest.fn();
jest.mock('react-native-fbsdk-next', () => ({
  Settings: { setAdvertiserTrackingEnabled: mockCall },
  AppEventsLogger: { logEvent: mockCall },
}));
let mockLinks: { onOpenStart(start: object): void; onOpenComplete(delivery: object): void };
let mockLatest: object;
jest.mock('react-native-branch', () => ({
  default: {
    getLatestReferringParams: async () => mockLatest,
    openURL() {},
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

test.each([
  ['what its confirmation told', GAEvents.thankYouLandingPage, { login: 'Guest' }],
  ['nothing of another checkout', GAEvents.billingLandingPage, {}],
])(
  'an order goes out in the shop’s own form and as the event that counts as revenue, with %s',
  (_, page, facts) => {
    const actionField = { id: '700', revenue: 259.9, tax: 12, Absolutevalue: 'AED244.9' };
    const ecommerce = { purchase: { actionField, products: [{ id: 'S1', price: '49.95', quantity: 2 }] } };
    firebaseTags.pushEvent({ event: 'OpenScreen', login: 'Guest' }, false);
    firebaseTags.pushEvent({ event: page, eventAction: 'view' }, true);
    firebaseTags.pushEvent({ event: 'transaction', screenName: 'Thank You', ecommerce }, true);
    firebaseTags.pushEvent({ event: 'OpenScreen', screenName: 'Home' }, false);
    const items = [{ item_id: 'S1', price: 49.95, quantity: 2 }];
    expect(mockCall.mock.calls.slice(1)).toEqual([
      ['app', 'transaction', { ...facts, screenName: 'Thank You', ...actionField, items, interaction: 1 }],
      ['app', 'purchase', { ...facts, transaction_id: '700', value: 259.9, currency: 'AED', items }],
      ['app', 'OpenScreen', { screenName: 'Home', interaction: 0 }],
    ]);
  },
);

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
    if (isTapped) mockLinks.onOpenStart({ uri: 'shop://p/1' });
    mockLinks.onOpenComplete(delivery);
    await new Promise(setImmediate);
  }
  expect(opened).toEqual([link.params, {}, link.params]);
});

const first = 'tvorvellaae://p/1';
const second = 'tvorvellaae://p/2';
const campaign = 'https://go.orvella.example/abc';
const page = 'https://www.orvella.example/sale';

const tap = (uri: string | null) => () => mockLinks.onOpenStart({ uri });
const failure =
  (uri: string | null = null) =>
  () =>
    mockLinks.onOpenComplete({ error: 'Trouble initializing Branch.', params: {}, uri });
const warning = () =>
  mockLinks.onOpenComplete({ error: 'Warning. Session initialization…', params: {}, uri: null });
const answer =
  (link?: string, uri: string | null = null) =>
  () => {
    mockLatest =
      link === campaign
        ? { '+clicked_branch_link': true, $canonical_url: page, '~referring_link': link }
        : { '+clicked_branch_link': false, ...(link && { '+non_branch_link': link }) };
    mockLinks.onOpenComplete({ error: null, params: mockLatest, uri });
  };
/** The library repeats to a script that came late what it has told before. */
const late = (uri: string | null, report: () => void) => () => {
  mockLinks.onOpenStart({ uri, cachedInitialEvent: true });
  report();
};
/** The phone names the link that has opened the app's window, for as long as that stands. */
const opener = (uri: string) => () => void jest.spyOn(outsideLinks, 'first').mockResolvedValue(uri);
const pressed = (url: string) => () => branch.open(url);
const follow = () => branch.subscribe(subscriptionListener(() => 'active'));
/** New code has been taken over; the links that came before have been opened. */
const restart = () => {
  firstLink.next = null;
  firstLink.keep().then(follow);
};

test.each<[string, string, (() => void)[], string[]]>([
  ['iPhone', 'the start’s link, without the service', [failure(first), failure()], [first]],
  ['iPhone', 'the start’s link that the service has overlooked', [answer(undefined, first)], [first]],
  [
    'iPhone',
    'a later link that it has overlooked',
    [answer(), tap(first), answer(undefined, first)],
    [first],
  ],
  ['iPhone', 'nothing old after a start by the icon', [failure()], []],
  ['iPhone', 'nothing that an earlier start has left unanswered', [answer(first)], []],
  ['iPhone', 'a link once, even if answered late', [answer(), tap(first), failure(), answer(first)], [first]],
  ['iPhone', 'the newer of two links', [answer(), tap(first), tap(second), answer(first)], [second]],
  [
    'iPhone',
    'a campaign, and the link that was tapped before its answer',
    [answer(), tap(campaign), tap(first), answer(campaign, first), answer(first)],
    [page, first],
  ],
  [
    'iPhone',
    'no older link over a campaign that was tapped again',
    [
      answer(),
      tap(campaign),
      tap(first),
      tap(campaign),
      answer(campaign, campaign),
      answer(campaign),
      answer(first),
    ],
    [page],
  ],
  ['iPhone', 'a campaign when it is answered', [failure(campaign), answer(campaign)], [page]],
  ['iPhone', 'what was pressed on a web page', [answer(), pressed(page), answer(page)], [page]],
  ['Android', 'the start’s link once', [warning, answer(first, first), answer(first), failure()], [first]],
  [
    'Android',
    'a link beside a warning',
    [answer(first, first), tap(second), warning, failure(first)],
    [first, second],
  ],
  [
    'Android',
    'nothing again on return',
    [failure(first), tap(null), warning, answer(first), warning],
    [first],
  ],
  ['Android', 'no old campaign again', [answer(campaign), tap(first), failure(), warning], [page, first]],
  [
    'Android',
    'no campaign’s address',
    [failure('tvorvellaae://open'), tap(`${first}?link_click_id=1`), failure()],
    [],
  ],
  [
    'Android',
    'a campaign’s page alone',
    [opener(first), late(first, answer(campaign, first)), failure()],
    [page],
  ],
  ['Android', 'the link of a new window', [opener(first), failure(), failure()], [first]],
  [
    'Android',
    'nothing again after a restart',
    [opener(first), answer(first, first), restart, late(null, warning), answer()],
    [first],
  ],
  [
    'Android',
    'a link that is answered after a return by the icon',
    [answer(), tap(first), warning, tap(null), warning, answer(first), answer()],
    [first],
  ],
  ['Android', 'a link beside a slow start', [tap(first), answer(), answer(first)], [first]],
])('%s opens %s', async (phone, _, calls, pages) => {
  mockLatest = phone === 'iPhone' ? { '+clicked_branch_link': true, $canonical_url: '/yesterday' } : {};
  sdks.attribution.latestReferringParams = branch.latestReferringParams;
  jest.spyOn(outsideLinks, 'first').mockResolvedValue(null);
  const open = jest.spyOn(NavigationUtils, 'onDeepLinkPress').mockReset().mockResolvedValue();
  follow();
  for (const call of calls) {
    call();
    await new Promise(setImmediate);
  }
  expect(open.mock.calls.map(([url]) => url)).toEqual(pages);
});
