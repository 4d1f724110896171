import { fakeFetch } from '#/http/fakeFetch';
import { NavigationService } from '#/navigation/NavigationService';
import { LocalStorage } from '#/storage/LocalStorage';
import { ConfigHelper } from './ConfigHelper';
import { prodConfig } from './prodConfig';

let mockProblem: string | undefined;
jest.mock('#/platform/settings/buildSettings', () => ({
  buildSettings: { CONCEPT: 'dastrel', REGION: 'gcc', API_BASE_URL: 'https://api.shop.example' },
  findSettingsProblem: () => mockProblem,
}));
jest.mock('#/platform/device/deviceInfo', () => ({
  deviceInfo: { appVersion: '5.12.0', deviceLocale: () => 'ar_AE' },
}));
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

const versionFile = 'https://api.shop.example/mobile/rn/ver/ae/dastrel.json';
const configFile = 'https://files.shop.example/config.json';
const signedFile = 'https://name:word@files.shop.example/signed.json?key=secret';
const otherFile = 'https://files.shop.example/other.json';

let served: Record<string, unknown>;
const opened = jest.spyOn(NavigationService, 'navigationToScreen').mockReturnValue();
const logged = jest.spyOn(console, 'error');

beforeEach(async () => {
  jest.clearAllMocks();
  logged.mockReturnValue();
  mockProblem = undefined;
  served = {};
  ConfigHelper.versionConfigData = undefined;
  await LocalStorage.clear();
  fakeFetch(({ url }) => (url in served ? { body: served[url] } : { status: 404, body: 'Not found' }));
});

const builtIn = prodConfig.ae.dastrel?.categoryName;
const settings = { categoryName: 'Downloaded' };

test.each([
  ['the exact version key', { configVersion: { '5.12.0': configFile } }, settings, 'Downloaded'],
  ['a version key by phone', { configVersion: { ios: { '5.12.0': configFile } } }, settings, 'Downloaded'],
  ['a shorter version key', { configVersion: { 5.12: configFile } }, settings, builtIn],
  [
    'the default file',
    { configVersion: { '5.11.0': otherFile }, prodDefaultConfig: configFile, uatDefaultConfig: otherFile },
    settings,
    'Downloaded',
  ],
  ['a bad address', { prodDefaultConfig: 'config.json' }, settings, builtIn],
  [
    'maintenance before all else',
    {
      isMaintenance: { ios: true, android: false },
      supportedVersion: { minimum: '6.0.0' },
      isConceptDisabled: true,
      prodDefaultConfig: configFile,
    },
    settings,
    builtIn,
    'AppMaintenanceScreen',
  ],
  ['maintenance of the other phone', { isMaintenance: { ios: false, android: true } }, settings, builtIn],
  [
    'upgrade before retirement',
    { supportedVersion: { ios: { minimum: '5.12.1' } }, isConceptDisabled: true },
    settings,
    builtIn,
    'AppUpgradeScreen',
  ],
  ['an exempt version', { supportedVersion: { minimum: '6.0', force: ['5.12.0'] } }, settings, builtIn],
  ['a retired brand', { isConceptDisabled: true }, settings, builtIn, 'DecommissionScreen'],
])('start with %s', async (...[, version, config, categoryName, screen]) => {
  served = { [versionFile]: version, [configFile]: config };
  await ConfigHelper.bootstrap();
  expect(ConfigHelper.getCategoryName()).toBe(categoryName);
  expect(opened.mock.calls).toEqual(screen ? [[screen]] : []);
  expect(await LocalStorage.get('@globalConfigError')).toBe(false);
});

const named = { [versionFile]: { prodDefaultConfig: configFile } };

test.each([
  ['the version file is missing', {}, undefined, `${versionFile} gave 404`],
  ['the version file is a page of text', { [versionFile]: 'Please sign in' }, undefined, 'cannot be read'],
  [
    'the file that names the backend is missing',
    { [versionFile]: { prodDefaultConfig: signedFile } },
    undefined,
    'names the backend, but https://files.shop.example/signed.json gave 404',
  ],
  ['that file is a page of text', { ...named, [configFile]: 'Sorry' }, undefined, 'names the backend'],
  ['that file is empty', { ...named, [configFile]: {} }, undefined, 'names the backend'],
  ['a build setting is missing', { [versionFile]: {} }, 'CONCEPT is missing', 'CONCEPT is missing'],
])('the error screen opens when %s', async (_name, files, problem, reason) => {
  mockProblem = problem;
  served = files;
  await ConfigHelper.bootstrap();
  expect(opened.mock.calls).toEqual([['AppConfigErrorScreen']]);
  expect(await LocalStorage.get('@globalConfigError')).toBe(true);
  expect(ConfigHelper.getCategoryName()).toBe(builtIn);
  expect(logged).toHaveBeenCalledWith(expect.stringContaining(reason));
});

test.each([
  ['a missing configuration', named],
  ['a page of text as version file', { [versionFile]: 'Please sign in' }],
])('built-in settings that name a backend do for %s', async (_name, files) => {
  served = files;
  const own = { baseUrlSecure: 'https://api.shop.com/ws' };
  const builtInRecord = jest.spyOn(ConfigHelper, 'getFallbackData').mockReturnValue(own);
  await ConfigHelper.bootstrap();
  builtInRecord.mockRestore();
  expect([ConfigHelper.config, opened.mock.calls]).toEqual([own, []]);
});

test.each([
  ['no file comes', {}],
  ['the version file is a page of text', { [versionFile]: 'Sorry' }],
  ['the configuration does not come', named],
  ['no configuration is named', { [versionFile]: {} }],
])('where %s, a running shop keeps its settings and finds no other country', async (_name, files) => {
  served = { ...named, [configFile]: settings };
  await ConfigHelper.bootstrap();
  served = files;
  await ConfigHelper.bootstrap();
  expect(ConfigHelper.getCategoryName()).toBe('Downloaded');
  expect(await ConfigHelper.find({ country: 'sa', language: 'ar' })).toBeUndefined();
  expect([ConfigHelper.getSiteId(), opened.mock.calls]).toEqual(['dastrelae', []]);
  expect(await LocalStorage.get('@globalConfigError')).toBe(false);
});

test.each([
  ['version file', {}],
  ['file that names the backend', named],
])('a %s that does not come lifts no stop', async (_name, files) => {
  served = { [versionFile]: { isMaintenance: true } };
  await ConfigHelper.bootstrap();
  served = files;
  await ConfigHelper.bootstrap();
  expect(opened.mock.calls).toEqual([['AppMaintenanceScreen'], ['AppMaintenanceScreen']]);
});

test('a country switch starts from the built-in tables alone', async () => {
  const tables = JSON.stringify(prodConfig);
  served = {
    [versionFile]: { prodDefaultConfig: configFile },
    [versionFile.replace('/ae/', '/kw/')]: {},
    [configFile]: { blogURL: 'https://blog.example', saveUndoTimer: 2001, algolia: { appId: 'NEW' } },
  };
  await ConfigHelper.bootstrap();
  expect(ConfigHelper.getSaveUndoTimer()).toBe(2001);
  expect(ConfigHelper.getAlgoliaConfig()).toMatchObject({
    appId: 'NEW',
    productIndex: 'prod_uae_dastrel_Product',
  });

  await LocalStorage.set('@locale', { country: 'KW', language: 'en' });
  await ConfigHelper.bootstrap();
  expect(ConfigHelper.getSiteId()).toBe('dastrelkw');
  expect(ConfigHelper.getLocalisedCurrencyCode()).toBe('KWD');
  expect(ConfigHelper.getSaveUndoTimer()).toBe(0);
  expect(ConfigHelper.getAlgoliaConfig().appId).not.toBe('NEW');
  expect(JSON.stringify(prodConfig)).toBe(tables);
});

test('whoever shops in Oman keeps its settings though its version file takes it off the list', async () => {
  served = {
    [versionFile.replace('/ae/', '/om/')]: { prodDefaultConfig: configFile },
    [configFile]: settings,
  };
  await LocalStorage.set('@locale', { country: 'om', language: 'en' });
  for (const start of ['first', 'repeated']) {
    await ConfigHelper.bootstrap();
    const { productIndex } = ConfigHelper.getAlgoliaConfig();
    expect([start, ConfigHelper.getSiteId(), productIndex]).toEqual([
      start,
      'dastrelom',
      prodConfig.om.dastrel?.algolia?.productIndex,
    ]);
  }
  expect(ConfigHelper.getSupportedCountries().map(({ code }) => code)).not.toContain('om');
});

test('the later of two starts decides the country', async () => {
  served = { [versionFile]: {}, [versionFile.replace('/ae/', '/sa/')]: {} };
  const first = ConfigHelper.bootstrap();
  await LocalStorage.set('@locale', { country: 'sa', language: 'ar' });
  await Promise.all([first, ConfigHelper.bootstrap()]);
  expect(ConfigHelper.getLocalisedCurrencyCode()).toBe(prodConfig.sa.dastrel?.currencyISO?.['ar' as never]);
});
