import { type QueueCallback, QueueItService } from '#/api/QueueItService';
import { QueueState } from '#/api/QueueState';
import { ConfigHelper } from '#/config/ConfigHelper';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { NavigationService } from '#/navigation/NavigationService';
import { FirstRunKeys } from '#/storage/FirstRunKeys';
import { LocalStorage } from '#/storage/LocalStorage';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { DeepLinks } from './DeepLinks';
import { DeeplinkHandler } from './DeeplinkHandler';
import { OutsideApps } from './OutsideApps';
import { waitingLink } from './waitingLink';

jest.mock('#/platform/settings/buildSettings', () => ({
  buildSettings: { CONCEPT: 'orvella', REGION: 'gcc', LINK_HOSTS: 'mail.example,win.example' },
}));

const open = jest.fn();
jest.spyOn(NavigationService, 'open').mockImplementation(open);
jest.spyOn(NavigationService, 'navigationToScreen').mockImplementation(open);
const show = (name: string) =>
  NavigationService.setTopLevelNavigator({
    getRootState: () => ({ routes: [{ name }] }),
    resetRoot: jest.fn(),
  });
const settle = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(async () => {
  open.mockClear();
  ConfigHelper.config = {
    htmlDomainName: { en: 'https://www.shop.example/ae/en' },
    helpCentreURLFormat: { en: 'https://staging:word@help.shop.example/en' },
  };
  await LocalStorage.set(FirstRunKeys.countryChosen, true);
  show('App');
});

test('of the links that come before the shop is open, the newest opens then, with all it carries', async () => {
  show('Splash');
  await DeepLinks.onDeepLinkPress('/p/1', 'inactive');
  await DeepLinks.onDeepLinkPress('/quickCheckout/', 'inactive', undefined, { cartId: '77' });
  expect(open).not.toHaveBeenCalled();

  show('App');
  DeeplinkHandler.getInstance().handleDeeplinkIfAny();
  DeeplinkHandler.getInstance().handleDeeplinkIfAny();
  await settle();
  expect(open).toHaveBeenCalledTimes(1);
  expect(open).toHaveBeenCalledWith('BasketScreen', expect.objectContaining({ cartId: '77' }));
});

test('a link into the background waits for the shopper’s turn', async () => {
  let answer: QueueCallback = () => undefined;
  jest.spyOn(QueueItService, 'tryEnqueue').mockImplementationOnce((_, onState) => {
    if (onState) answer = onState;
  });
  const opening = DeepLinks.onDeepLinkPress('/wishlist', 'background');
  await settle();
  answer(QueueState.In);
  await settle();
  expect(open).not.toHaveBeenCalled();

  answer(QueueState.Pass);
  await opening;
  expect(open).toHaveBeenCalledWith('FavouriteScreen', expect.anything());
});

test('a link that brings the shopper back opens after the check of what has changed, in a shop that starts afresh', async () => {
  const reset = jest.spyOn(NavigationService, 'resetAppStack').mockReset();
  waitingLink.hold();
  await DeepLinks.onDeepLinkPress('/wishlist', 'background');
  DeeplinkHandler.getInstance().handleDeeplinkIfAny();
  await settle();
  expect(open).not.toHaveBeenCalled();

  waitingLink.release();
  DeeplinkHandler.getInstance().handleDeeplinkIfAny();
  await settle();
  expect(open.mock.calls.map(([name]) => name)).toEqual(['FavouriteScreen']);
  expect(reset).toHaveBeenCalledTimes(1);
});

test('the link for a new password leaves open what waits for the sign-in', async () => {
  const reset = jest.spyOn(NavigationService, 'resetAppStack').mockReset();
  ConfigHelper.config = { ...ConfigHelper.config, enableResetPasswordNativeFlow: { ios: { enabled: true } } };
  await DeepLinks.onDeepLinkPress('https://www.shop.example/ae/en/login/pw/change?token=7', 'active');
  expect(open).toHaveBeenCalledWith('resetPassword', { token: '7' });
  expect(reset).not.toHaveBeenCalled();
});

test.each([
  ['tvorvellaae://', 'HomeScreen', {}],
  ['tvorvellaae://?', 'HomeScreen', {}],
  ['tvorvellaae://?utm_source=mail', 'HomeScreen', {}],
  ['https://shop.example', 'HomeScreen', {}],
  ['http://www.shop.example/ae/ar/?utm_source=mail#top', 'HomeScreen', {}],
  ['https://www.shop.example/sa/en', 'HomecommonWebView', {}],
  ['tvorvellaae://?/p/12', 'HomeProductDetails', { code: '12' }],
  ['tvorvellaae://buy-red-dress-item-12.html', 'HomeProductDetails', { code: '12' }],
  ['tvorvellaae://notificationCentre', 'HomeNotificationCenterScreen', {}],
  ['tvorvellaae://?/brand/nimbra/?from=home', 'ConceptLandingScreen', { navigationLink: '/brand/nimbra' }],
  ['https://uat.nimbra.example/ae/en/cart/?utm_source=mail', 'BasketScreen', {}],
  ['https://win.example/wishlist', 'FavouriteScreen', {}],
  ['https://shop.example/ae/en/basketball', 'HomecommonWebView', {}],
  ['https://go.example/?to=www.shop.example%2Fp%2F12&utm_source=mail', 'HomeProductDetails', { code: '12' }],
  ['https://go.example/?to=www.%E0%A4%A&utm_source=mail', 'HomecommonWebView', {}],
  [
    'app://shop.example/help?next=https://x.example/',
    'HomecommonWebView',
    {
      data: expect.objectContaining({ navigationData: 'https://shop.example/help?next=https://x.example/' }),
    },
  ],
])('on an iPhone %s opens %s', async (url, screen, params) => {
  jest.spyOn(PlatformUtils, 'isIOS').mockReturnValue(true);
  await DeepLinks.onDeepLinkPress(url, 'ACTIVE');
  expect(open).toHaveBeenCalledWith(screen, expect.objectContaining(params));
});

test.each([
  ['/p/12', 'BasketProductDetails'],
  ['/c/shoes', 'BasketProductSearch'],
  ['/about', 'BasketcommonWebView'],
])('%s opens above the screen of the basket that asks', async (url, screen) => {
  const above = jest.fn();
  const navigation = { stackId: 'Basket', open: above } as unknown as AppNavigation;
  await DeepLinks.onDeepLinkPress(url, 'ACTIVE', navigation);
  expect(above).toHaveBeenCalledWith(screen, expect.anything());
});

const opensApp = { '+non_branch_link': 'any' };
test.each([
  ['that opened the app', 'https://www.prizes.example/win', opensApp, false],
  ['of any scheme that opened the app', 'tvorvellaae://prizes.example/win', opensApp, false],
  ['that passes for the shop’s', 'https://www.shop.example@prizes.example/', opensApp, false],
  ['that cannot be read', 'https://%zz/', opensApp, false],
  ['of an inbox message', 'https://www.prizes.example/win', undefined, true],
  ['to a path', '/help?next=https://prizes.example/', opensApp, true],
  ['to the storefront', 'https://shop.example/ae/en/about', opensApp, true],
  ['to a site that the configuration names', 'https://help.shop.example/returns', opensApp, true],
  ['to a sibling brand’s blog', 'https://blog.nimbra.example/', opensApp, true],
  ['to a site whose links open the app', 'https://win.example/', opensApp, true],
])('a link %s: %s', async (_, url, extras, staysInside) => {
  const leave = jest.spyOn(OutsideApps, 'openExternalUrl').mockReset().mockResolvedValue();
  await DeepLinks.onDeepLinkPress(url, 'ACTIVE', undefined, extras);
  expect([open.mock.calls.length, leave.mock.calls.length]).toEqual(staysInside ? [1, 0] : [0, 1]);
});

test('who has to sign in to track an order sees that order afterwards', async () => {
  const order = { trackingURL: 'https://courier.example/1', orderID: '7' };
  await DeepLinks.onDeepLinkPress('/', 'ACTIVE', undefined, order);
  expect(NavigationService.open).toHaveBeenLastCalledWith('signIn', expect.anything());
  open.mock.lastCall?.[1].onCallback(true, '');
  expect(open).toHaveBeenLastCalledWith('orderDetails', { orderId: '7', trackingUrl: order.trackingURL });
});

test.each(['', 'fb123://authorize'])('"%s" opens nothing', async (url) => {
  await DeepLinks.onDeepLinkPress(url, 'ACTIVE');
  expect(open).not.toHaveBeenCalled();
});
