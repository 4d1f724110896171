import { ConfigHelper } from '#/config/ConfigHelper';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { NavigationService } from '#/navigation/NavigationService';
import { outsideLinks } from '#/platform/device/outsideLinks';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';
import { openContentLink } from './openContentLink';

async function follow(from: 'banner' | 'carousel', link: string, isSignedIn = false) {
  const opened: string[] = [];
  const tracked: string[] = [];
  const open = (name: string, params?: { readonly deptName?: string }) =>
    void opened.push([name, params?.deptName].join(' ').trim());
  jest.spyOn(NavigationService, 'resetAppStack').mockImplementation(() => open('home'));
  jest.spyOn(outsideLinks, 'canOpen').mockResolvedValue(true);
  jest.spyOn(outsideLinks, 'open').mockImplementation(async () => opened.push('another app') > 0);
  await openContentLink(from, {
    link,
    navigation: { stackId: 'Home', open, push: open, navigate: open } as unknown as AppNavigation,
    stackName: 'Home',
    isSignedIn,
    openProduct: (code) => open(`product ${code}`),
    track: (name) => tracked.push(name),
  });
  return { opened, tracked };
}

test.each([
  ['banner', '', [], []],
  ['banner', '/c/shoes/p/12?from=home', ['product 12'], []],
  ['banner', ' /p/12\n', ['product 12'], []],
  [
    'banner',
    'https://www.nimbra.example/ae/en/brand/nimbra',
    ['HomeConceptLandingScreen'],
    ['Brand > nimbra'],
  ],
  ['carousel', '/c/offers', ['HomeOffers'], []],
  ['carousel', '/c/shoes', ['HomeProductSearch'], ['PLP Selection']],
  ['carousel', '/static/gifts', ['InHouseLandingScreen'], []],
  ['carousel', '/modular/summer?from=home', ['InHouseLandingScreen summer'], []],
  ['carousel', '/modular/shop-the-look/', ['InHouseLandingScreen shop-the-look'], []],
  ['banner', 'https://films.example/c/Name', ['HomecommonWebView'], []],
  ['carousel', 'tel:800 123', ['another app'], []],
  ['carousel', 'mailto:help@shop.example', ['WriteToUsScreen'], []],
  ['banner', 'https://wa.me/123', ['another app'], []],
  ['carousel', 'https://wa.me/123', ['HomecommonWebView'], []],
] as const)('a %s with the link "%s" opens %j', async (from, link, opened, tracked) => {
  expect(await follow(from, link)).toEqual({ opened, tracked });
});

test.each([
  ['opens above a home page for all', undefined, 'HomeDepartment', undefined],
  ['becomes the home page elsewhere', { themeName: 'women' }, 'home', '/department/women'],
])('a department %s, without what only the link carries', async (_does, theme, opened, stored) => {
  ConfigHelper.config = { theme };
  expect(await follow('banner', 'https://www.nimbra.example/ae/en/department/women/?from=home')).toEqual({
    opened: [opened],
    tracked: ['Department > women'],
  });
  expect(await LocalStorage.get(LocalStorageKeys.defaultDepartment)).toBe(stored);
});

test('only a guest’s way to the loyalty programme is reported as the sign-in', async () => {
  expect((await follow('banner', '/my-account/loyalty')).tracked).toEqual(['SignIn']);
  expect((await follow('banner', '/my-account/loyalty', true)).tracked).toEqual([]);
});
