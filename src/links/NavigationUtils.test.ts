import { StorageService } from '#/api/StorageService';
import { ConfigHelper } from '#/config/ConfigHelper';
import { NavigationNode } from '#/features/home/models/NavigationNode';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { NavigationService } from '#/navigation/NavigationService';
import { mayPageLoad } from './mayPageLoad';
import { NavigationUtils } from './NavigationUtils';
import { openWebPage } from './openWebPage';
import { ScreenMoves } from './ScreenMoves';
import { ShopAddress } from './ShopAddress';

jest.mock('#/platform/settings/buildSettings', () => ({
  buildSettings: { CONCEPT: 'dastrel', REGION: 'gcc' },
}));

const shop = 'https://www.shop.example/ae/en';
const opened = jest.fn();
const navigation = {
  stackId: 'Home',
  push: opened,
  navigate: opened,
  open: opened,
  goBack: () => opened('back'),
  pop: () => opened('close all'),
} as unknown as AppNavigation;

beforeEach(() => {
  opened.mockClear();
  ConfigHelper.config = {
    hostName: 'https://www.shop.example',
    htmlDomainName: { en: shop, ar: shop },
    blogURL: { en: 'https://blog.example', ar: '' },
  };
});

const node = (link: string, nodeType = 'STATIC', nodeId = '', hasChildren = false) => {
  const made = new NavigationNode(false, nodeType, link, 'Title', '', nodeId);
  if (hasChildren) made.childNodes = [new NavigationNode()];
  return made;
};

test.each([
  [node('showsublevel', 'COLLECTION', '', true), 'HomeDepartmentListing', {}],
  [node('/women', 'DEPARTMENT', '', true), 'HomeDepartmentListing', { department: 'Title' }],
  [node('/department/women', 'DEPARTMENT', '', true), 'HomeDepartment', {}],
  [node('/department/nimbra', 'DEPARTMENT'), 'HomeConceptLandingScreen', { title: 'Title' }],
  [node('/blog', 'MORE', '', true), 'myAccountMore', {}],
  [node('/shopbybrand'), 'HomeShopMoreBrands', {}],
  [node('/offers/c/shoes'), 'HomeOffers', undefined],
  [node('/c/shoes'), 'HomeProductSearch', { searchCriteria: { facets: [], categoryId: 'shoes' } }],
  [node('/en/c/shoes'), 'HomecommonWebView', {}],
  [node('/p/12'), 'HomeProductDetails', { code: '12' }],
  [node('/buy-red-dress-item-12.html'), 'HomeProductDetails', { code: '12' }],
  [node('/my-account/loyalty'), 'loyalty', undefined],
  [node('/my-blog'), 'HomecommonWebView', { navigationUrl: 'https://blog.example' }],
  [node('/catalogue/2'), 'HomecommonWebView', { navigationUrl: `${shop}/catalogue` }],
  [node('/static/summer'), 'InHouseLandingScreen', { navigationLink: '/static/summer' }],
  [node('/static/shop-the-look'), 'InHouseLandingScreen', {}],
  [node('/department/nimbra/'), 'HomeConceptLandingScreen', {}],
  [node('https://maps.example/search?q=shop'), 'HomecommonWebView', {}],
  [NavigationUtils.createStaticNavigationNode('/offers', ''), 'HomecommonWebView', {}],
])('the menu entry %# opens %s', (entry, screen, params) => {
  jest.spyOn(ScreenMoves, 'navigateToLoyaltyScreen').mockImplementation(async () => opened('loyalty'));
  NavigationUtils.navigate(entry, navigation);
  expect(opened).toHaveBeenCalledTimes(1);
  expect(opened).toHaveBeenCalledWith(screen, ...(params ? [expect.objectContaining(params)] : []));
});

test.each([
  ['/search/offer', 'HomeOffers', undefined],
  ['/c/shoes/p/12', 'HomeProductSearch', {}],
  ['/sofas/modular/c/modular-sofas', 'HomeProductSearch', {}],
  ['/sofas/modular/p/12', 'HomeProductDetails', { code: '12' }],
  ['/p/12?utm=x', 'HomeProductDetails', { code: '12' }],
  ['/buy-red-dress-item-12345.html', 'HomeProductDetails', { code: '12345' }],
  ['/buy-red-dress-item-12345.html?utm_content=item-9#top', 'HomeProductDetails', { code: '12345' }],
  ['/buy-egiftcard-item-7.html?utm=x', 'giftCardDetails', { code: '7' }],
  ['/buy-egiftcard-item-7.html', 'giftCardDetails', { code: '7' }],
  ['https://photos.example/p/C8xYz', 'HomecommonWebView', {}],
  ['/about?next=/c/shoes', 'HomecommonWebView', {}],
  ['%E0%A4%A', 'HomecommonWebView', { data: { navigationData: '%E0%A4%A' } }],
])('the address %s opens %s', (url, screen, params) => {
  NavigationUtils.navigateToUrl(url, navigation);
  expect(opened).toHaveBeenCalledWith(screen, ...(params ? [expect.objectContaining(params)] : []));
});

test.each([
  ['Basket', 'BasketcommonWebView', 'BasketProductDetails'],
  ['Loyalty', 'myAccountWebViewAuth', 'HomeProductDetails'],
])('from %s a web page opens as %s and a product as %s', (stackId, page, product) => {
  openWebPage({ ...navigation, stackId }, { navigationData: '/contact' });
  NavigationUtils.navigateToUrl('/p/12', { ...navigation, stackId });
  expect(opened.mock.calls.map(([name]) => name)).toEqual([page, product]);
});

test.each([
  ['https://www.instagram.com/shop.me/', true],
  ['https://twitter.com/Shop_Store?lang=ar', true],
  ['https://www.instagram.com/p/C8xYz/', false],
  ['https://twitter.com/search?q=shop', false],
  ['https://www.facebook.com/shop', false],
])('%s names an account that the network’s app opens: %p', (url, isProfile) => {
  expect(NavigationUtils.isSocialProfileUrl(url)).toBe(isProfile);
});

const stays = undefined;
test.each([
  [`${shop}/c/start`, stays],
  [`${shop}/help`, stays],
  ['https://shop.example.evil.test/ae/en/p/1', stays],
  [`${shop}/p/1`, 'HomeProductDetails'],
  ['https://other.example/c/shoes', stays],
  ['https://help-ae.dastrel.example/search?q=returns', stays],
  ['https://shop.example/sa/ar/c/shoes', 'HomeProductSearch'],
  ['https://uat.dastrel.example/ae/en/search?q=:brand:Hotel:', 'HomeProductSearch'],
  ['tvdastrelae://?/c/shoes', 'HomeProductSearch'],
  ['https://courier.example/login', stays],
  ['itms-appss://apps.example/app/1', 'store'],
  ['tel:800', 'asks'],
  ['TEL:800', 'asks'],
  ['tel:800;itms-appss', 'asks'],
  ['sms:800?body=https://wa.me/tvorvella', stays], // left to the web view, which starts no app
  ['https://twitter.com/shop', 'asks'],
  ['mailto:help@shop.example', 'WriteToUsScreen'],
  [`${shop}/`, 'HomeScreen'],
])('a page that goes to %s: %s', (url, target) => {
  const callbacks = { askToLeave: () => opened('asks'), openStore: () => opened('store') };
  const visit = { url, start: `${shop}/c/start/`, stackName: 'Search', navigation, ...callbacks };
  expect(mayPageLoad(visit)).toBe(target === stays);
  expect(opened.mock.lastCall?.[0]).toBe(target);
});

test('"Home" in a page closes nothing but the page while somebody pays or signs in', () => {
  jest.spyOn(NavigationService, 'isMidway').mockReturnValueOnce(true);
  const callbacks = { askToLeave: opened, openStore: opened };
  const visit = { url: shop, start: `${shop}/terms`, stackName: 'Search', navigation, ...callbacks };
  expect(mayPageLoad(visit)).toBe(false);
  expect(opened.mock.calls).toEqual([['back']]);
});

test.each([
  ['closes after it, as its link is used up', 'login/pw/change?token=1', false, ['signIn', 'back']],
  ['stays for a customer, who is asked by the site', 'login/pw/change?token=1', true, []],
  ['stays in any other case', 'refer-a-friend', false, ['signIn']],
])('a page that wants a sign-in %s', async (_, path, isSignedIn, moves) => {
  jest.spyOn(StorageService, 'isLoggedInUser').mockResolvedValueOnce(isSignedIn);
  const signIn = (name: string, { onCallback }: { onCallback(isDone: boolean): void }) => {
    opened(name);
    onCallback(true);
  };
  mayPageLoad({
    url: `${shop}/login`,
    start: `${shop}/${path}`,
    stackName: 'Search',
    navigation: { ...navigation, navigate: signIn } as unknown as AppNavigation,
    askToLeave: opened,
    openStore: opened,
  });
  await Promise.resolve();
  expect(opened.mock.calls.flat()).toEqual(moves);
});

test('the name and password of the staging site go to no other site', () => {
  const staging = 'https://name:word@uat.shop.example';
  ConfigHelper.config = { htmlDomainName: { en: staging, ar: staging } };
  const page = '://uat.shop.example/nps/captureRating?id=1';
  expect(NavigationUtils.getPolishedUrl(`https${page}`)).toBe(`https${page.replace('//', '//name:word@')}`);
  for (const url of [`http${page}`, 'https://uat.evil.test/nps/captureRating', 'nps/captureRating uat'])
    expect(NavigationUtils.getPolishedUrl(url)).toBe(url);
});

test.each([
  [`${shop}/help`, undefined],
  ['https://help-ae.dastrel.example/returns', undefined],
  ['https://shop.example@evil.test/login', 'evil.test'],
  ['https://evil.test\\@help-ae.dastrel.example/', 'evil.test'],
  ['https://www.instagram.com/shop.me/', 'www.instagram.com'],
  ['https://shop.example.sign-in.secure-account.evil.test/', '…secure-account.evil.test'],
  ['data:text/html,<form>', ''],
])('the header over %s names the host %p', (url, host) => {
  expect(ShopAddress.foreignHost(url)).toBe(host);
});
