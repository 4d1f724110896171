import { vendorHooks } from '#/platform/vendors/played/recorded';
import { logger } from '#/utils/logger';
import { NavigationRouteUtils } from './NavigationRouteUtils';
import { NavigationService } from './NavigationService';
import { navigatorTree } from './navigatorTree';
import { type AskedName, RouteMap, routeInStack } from './RouteMap';
import type { Move } from './resolveMove';
import type { NavigationTreeState } from './resolveNavigation';
import type { RouteName } from './ScreenParams';

let state: NavigationTreeState | undefined;
const service = NavigationService;

/** The open entries from the root to the screen in front. */
function path(): string {
  const names: string[] = [];
  for (let level = state; level; ) {
    const entry = level.routes[level.index ?? 0];
    const stack = level.routes.slice(0, (level.index ?? 0) + 1).map(({ name }) => name);
    names.push(level.routes.length === 5 ? entry.name : stack.join('+'));
    level = entry.state;
  }
  return names.join(' > ');
}

const front = () => {
  let entry = state?.routes[state.index ?? 0];
  while (entry?.state) entry = entry.state.routes[entry.state.index ?? 0];
  return entry;
};

/** Opens these screens one after the other and gives their route keys. */
const open = (names: readonly RouteName[]): Record<string, string> =>
  Object.fromEntries(
    names.map((name) => {
      service.navigationToScreen(name);
      return [name, front()?.key ?? ''];
    }),
  );

beforeEach(() => {
  state = undefined;
  service.setTopLevelNavigator({
    getRootState: () => state,
    resetRoot: (next) => {
      state = next;
    },
  });
});

test.each<[string, RouteName[], string]>([
  ['the app opens on its first tab', ['HomeScreen'], 'App > AppStack > tabScreen > Home > HomeScreen'],
  [
    'a screen of another tab opens there, above the tab’s first screen',
    ['HomeScreen', 'Department'],
    'App > AppStack > tabScreen > Shop > shopScreen+Department',
  ],
  [
    'a name that two tabs have opens in the first of them',
    ['HomeScreen', 'FavouriteScreen'],
    'App > AppStack > tabScreen > Favourite > FavouriteScreen',
  ],
  [
    'and inside the own tab when that one has it',
    ['MyAccountScreen', 'FavouriteScreen'],
    'App > AppStack > tabScreen > MyAccount > MyAccountScreen+FavouriteScreen',
  ],
  [
    'a modal stack opens on the asked screen alone',
    ['HomeScreen', 'signUp'],
    'App > AppStack+AuthStack > signUp',
  ],
  [
    'asking for a screen below a modal closes the modal',
    ['HomeScreen', 'signIn', 'BasketScreen'],
    'App > AppStack > tabScreen > Basket > BasketScreen',
  ],
  [
    'going to an open screen returns to it',
    ['HomeScreen', 'HomeOffers', 'HomeMore', 'HomeOffers'],
    'App > AppStack > tabScreen > Home > HomeScreen+HomeOffers',
  ],
  [
    'what a confirmation leads to opens above it',
    ['BasketOrderConfirmationScreen', 'ReferralScreen', 'loyaltyOtp'],
    'App > AppStack > tabScreen > Basket > BasketScreen+BasketOrderConfirmationScreen+ReferralScreen+loyaltyOtp',
  ],
  [
    'and leaves its tab with it',
    ['BasketOrderConfirmationScreen', 'ReferralScreen', 'HomeScreen', 'basketDeliveryAndReturn'],
    'App > AppStack > tabScreen > Basket > BasketScreen+basketDeliveryAndReturn',
  ],
  ['a step of the first run opens without the steps before it', ['NotifyMe'], 'OnBoarding > NotifyMe'],
  [
    'the retirement screen lies over the tabs',
    ['HomeScreen', 'DecommissionScreen'],
    'App > AppStack > tabScreen+DecommissionScreen',
  ],
  [
    'a blocking screen takes the place of everything',
    ['HomeScreen', 'AppMaintenanceScreen'],
    'AppMaintenanceScreen',
  ],
])('%s', (_title, names, expected) => {
  for (const name of names) service.navigationToScreen(name);
  expect(path()).toBe(expected);
});

test('an unknown name changes nothing and is logged', () => {
  const logged = jest.spyOn(logger, 'error').mockImplementation();
  service.navigationToScreen('HomeScreen');
  // @ts-expect-error: nor does it compile
  service.navigationToScreen('Nowhere');
  expect(path()).toBe('App > AppStack > tabScreen > Home > HomeScreen');
  expect(logged).toHaveBeenCalledWith(expect.stringContaining('Nowhere'));
});

test('ways that the compiler refuses', () => {
  jest.spyOn(logger, 'error').mockImplementation();
  // @ts-expect-error: this name stands for what each tab calls the page
  service.open('ProductDetails', { code: '1' });
  // @ts-expect-error: there is no such parameter
  service.open('HomeProductDetails', { cod: 42 });
  // @ts-expect-error: the page needs a code
  service.open('HomeProductDetails');
  // @ts-expect-error: it is a text
  service.navigationToScreenByStackAction('push', 'HomeProductDetails', { code: 42 });
  // @ts-expect-error: one of the two needs a code
  service.navigationToScreen('HomeProductDetails' as 'HomeProductDetails' | 'BasketScreen');
  // @ts-expect-error: the screen takes none
  service.go({ kind: 'replace', name: 'changePassword' }, { code: '1' });
});

const back: Move = { kind: 'close', count: 1 };
const all: Move = { kind: 'close', count: Number.POSITIVE_INFINITY };
const home = 'App > AppStack > tabScreen > Home > HomeScreen';

test.each<[string, RouteName[], string, Move[], string]>([
  [
    'going back twice closes one screen',
    ['HomeOffers', 'HomeMore'],
    'HomeMore',
    [back, back],
    `${home}+HomeOffers`,
  ],
  ['going back from below closes what lies above', ['HomeOffers', 'HomeMore'], 'HomeOffers', [back], home],
  [
    'several close at once',
    ['HomeOffers', 'HomeMore', 'loyalty'],
    'loyalty',
    [{ kind: 'close', count: 2 }],
    `${home}+HomeOffers`,
  ],
  ['a tab keeps its first screen', ['HomeOffers'], 'HomeOffers', [all], home],
  ['a modal closes with its first screen', ['signIn'], 'signIn', [back], home],
  ['and with all of them', ['HomeOffers', 'signIn', 'signUp'], 'signUp', [all, all], `${home}+HomeOffers`],
  ['closing all modals leaves the tabs', ['HomeRefine'], 'HomeRefine', [all], home],
  [
    'an order’s confirmation stays for what it has led to',
    ['HomeOffers', 'HomeOrderConfirmationScreen', 'loyaltyNew', 'loyaltyNewOTP'],
    'loyaltyNewOTP',
    [{ kind: 'popToTop' }],
    `${home}+HomeOffers+HomeOrderConfirmationScreen`,
  ],
  [
    'and goes by its own ways',
    ['HomeOffers', 'HomeOrderConfirmationScreen'],
    'HomeOrderConfirmationScreen',
    [{ kind: 'popToTop' }],
    home,
  ],
  [
    'a covered screen goes without the modal',
    ['HomeOffers', 'signIn'],
    'HomeOffers',
    [back],
    'App > AppStack+AuthStack > signIn',
  ],
  [
    'a closed screen replaces nothing',
    ['HomeOffers'],
    'HomeOffers',
    [back, { kind: 'replace', name: 'HomeMore' }],
    home,
  ],
])('%s', (_title, names, mover, moves, expected) => {
  const keys = open(['HomeScreen', ...names]);
  for (const move of moves) service.move(keys[mover], move);
  expect(path()).toBe(expected);
});

test('a screen under a modal gets new parameters and gives its place to another', () => {
  const keys = open(['HomeScreen', 'HomeOffers', 'HomeMore', 'signIn']);
  service.move(keys.HomeOffers, { kind: 'setParams', params: { page: 2 } });
  service.move(keys.HomeMore, { kind: 'replace', name: 'loyalty' });
  service.move(keys.signIn, back);
  expect(path()).toBe(`${home}+HomeOffers+loyalty`);
  service.navigationToScreen('HomeOffers');
  expect(front()?.params).toEqual({ page: 2 });
});

test('a push adds a second entry, going there hands over new parameters, opening begins anew, replace swaps the top', () => {
  service.navigationToScreen('HomeScreen');
  service.navigationToScreen('HomeProductDetails', { code: '1', name: 'Dress' });
  service.navigationToScreen('HomeProductDetails', { code: '2' });
  expect(front()?.params).toEqual({ code: '2', name: 'Dress' });
  const used = front()?.key;
  service.open('HomeProductDetails', { code: '2' });
  expect(path()).toBe(`${home}+HomeProductDetails`);
  expect(front()).toEqual({
    name: 'HomeProductDetails',
    key: expect.not.stringContaining(`${used}`),
    params: { code: '2' },
  });
  service.navigationToScreenByStackAction('push', 'HomeProductDetails', { code: '3' });
  expect(path()).toContain('HomeScreen+HomeProductDetails+HomeProductDetails');
  service.navigationToScreenByStackAction('replace', 'HomeOffers');
  expect(path()).toContain('HomeScreen+HomeProductDetails+HomeOffers');
  jest.spyOn(logger, 'error').mockImplementation();
  service.navigationToScreenByStackAction('replace', 'shopScreen');
  expect(path()).toContain('HomeScreen+HomeProductDetails+HomeOffers');
});

test('of several screens of one name the nearest counts, and in a tab behind the lowest', () => {
  const walk: RouteName[] = ['HomeProductSearch', 'HomeOffers', 'HomeProductSearch', 'HomeMore'];
  service.navigationToScreen('HomeScreen');
  for (const name of walk) service.navigationToScreenByStackAction('push', name);
  service.navigationToScreen('HomeProductSearch');
  expect(path()).toBe(`${home}+HomeProductSearch+HomeOffers+HomeProductSearch`);
  service.navigationToScreen('BasketScreen');
  service.open('HomeProductSearch');
  expect(path()).toBe(`${home}+HomeProductSearch`);
});

test('resetting the app closes everything, and a screen can be opened in the same breath', () => {
  service.resetAppStack();
  expect(state).toBeUndefined();
  service.navigationToScreen('BasketScreen');
  service.navigationToScreen('signIn');
  service.resetAppStack();
  service.navigationToScreen('HomeProductDetails', { code: '1' });
  expect(path()).toBe('App > AppStack > tabScreen > Home > HomeScreen+HomeProductDetails');
});

test('a reset of the tabs leaves their first screens, the tab in front and the modal above it', () => {
  for (const name of ['HomeScreen', 'HomeOffers', 'BasketScreen', 'BasketShipping', 'signIn'] as const)
    service.navigationToScreen(name);
  service.resetTabs();
  expect(path()).toBe('App > AppStack+AuthStack > signIn');
  service.move(front()?.key ?? '', back);
  expect(path()).toBe('App > AppStack > tabScreen > Basket > BasketScreen');
  service.navigationToScreen('Home');
  expect(path()).toBe(home);
});

test.each<[string, RouteName[], AskedName[], string]>([
  [
    'the steps of a checkout leave their tab with what they opened, and the product above them stays',
    ['HomeProductDetails', 'HomeShipping', 'HomeAddressList', 'HomeOffers'],
    [],
    `${home}+HomeProductDetails+HomeOffers`,
  ],
  ['an address list that belongs to no checkout stays', ['HomeAddressList'], [], `${home}+HomeAddressList`],
  [
    'a confirmation stays until its own name is called',
    ['HomeOrderConfirmationScreen', 'HomePaymentScreen', 'HomePaymentGateway'],
    [],
    `${home}+HomeOrderConfirmationScreen`,
  ],
  [
    'and then leaves',
    ['HomeOrderConfirmationScreen', 'HomeOffers'],
    ['OrderConfirmationScreen'],
    `${home}+HomeOffers`,
  ],
])('%s', (_, names, also, expected) => {
  open(['BasketScreen', 'BasketShipping', 'HomeScreen', ...names]);
  service.closeCheckout(also);
  expect(path()).toBe(expected);
  service.navigationToScreen('Basket');
  expect(path()).toBe('App > AppStack > tabScreen > Basket > BasketScreen');
});

test.each<[string, RouteName[], boolean]>([
  ['a checkout, though another tab is in front', ['BasketPaymentScreen', 'HomeScreen'], true],
  ['a sign-in', ['HomeScreen', 'signIn'], true],
  ['a new card in the account', ['paymentOptions'], true],
  ['a confirmation with what it has led to', ['BasketOrderConfirmationScreen', 'ReferralScreen'], true],
  ['nothing once the order’s tab is left', ['BasketOrderConfirmationScreen', 'HomeScreen'], false],
  ['a new number’s code', ['myAccountConfirmMobileNumber'], true],
  ['the code of the loyalty programme', ['loyaltyNewOTP'], true],
  ['nothing while the loyalty card lies open in another tab', ['loyaltyNew', 'BasketScreen'], false],
])('a new start of the app would cost the shopper %s', (_, names, isMidway) => {
  open(names);
  expect(service.isMidway()).toBe(isMidway);
});

test('a confirmation does not wait in a tab that is left for another', () => {
  open(['BasketScreen', 'BasketOrderConfirmationScreen', 'HomeOffers', 'Basket']);
  expect(path()).toBe('App > AppStack > tabScreen > Basket > BasketScreen');
});

test('a screen view is reported when the screen in front changes, not for new parameters', () => {
  vendorHooks.__vendorCalls = [];
  const step = (act: () => void) => {
    const before = state;
    act();
    service.onNavigationStateChange(before, state);
  };
  step(() => service.navigationToScreen('HomeScreen'));
  step(() => service.navigationToScreen('HomeProductDetails', { code: '1' }));
  step(() => service.navigationToScreenByStackAction('push', 'HomeProductDetails', { code: '2' }));
  step(() => service.navigationToScreen('HomeScreen'));
  expect(vendorHooks.__vendorCalls.map(({ args }) => args)).toEqual(
    ['HomeScreen', 'HomeProductDetails', 'HomeScreen'].map((name) => [
      'screen_view',
      { screen_name: name, screen_class: name },
    ]),
  );
  expect(service.getCurrentScreenName()).toBe('Home');
});

test.each([
  ['Home', 'HomeScreen', true],
  ['Home', 'HomeProductDetails', false],
  ['Home', 'HomestoreMapSearch', true],
  ['Home', 'HomeShipping', false],
  ['Shop', 'SearchPreCheckout', true],
  ['Shop', 'SearchstoreMapSearch', false],
  ['Basket', 'BasketPreCheckout', false],
  ['MyAccount', 'FavouriteScreen', false],
  ['MyAccount', 'giftCardList', false],
])('tab bar in %s on %s: %s', (tab, route, isVisible) => {
  expect(NavigationRouteUtils.getNavigationOptions(tab, route).tabBarVisible).toBe(isVisible);
});

test('every name that a tab’s map gives is registered in that tab or above it', () => {
  const registered = (tab: string) => {
    const names = new Set<string>();
    const walk = (node: typeof navigatorTree) => {
      for (const route of node.routes) {
        names.add(route.name);
        if ('child' in route && (node.type !== 'tab' || route.name === tab)) walk(route.child);
      }
    };
    walk(navigatorTree);
    return names;
  };
  for (const [tab, names] of Object.entries(RouteMap))
    expect(Object.values(names).filter((name) => !registered(tab).has(name))).toEqual([]);
  expect(routeInStack('Shop', 'ProductDetails')).toBe('SearchProductDetails');
  expect(routeInStack('Basket', 'Department')).toBe('Department');
  expect(routeInStack('AuthStack', 'ProductDetails')).toBe('ProductDetails');
});
