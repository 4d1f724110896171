import type AsyncStorage from '@react-native-async-storage/async-storage';
import type { PhoneOS } from '#/platform/device/platformOS';
import type { SiblingCopies } from '#/platform/stores/SiblingStore';
import type { UserTokenRecord } from './UserTokenRecord';

const secure = new Map<string, string>();
const writes: string[] = [];

/** The service of one app of the group, on one kind of phone. */
function start(
  os: PhoneOS,
  settings: { CONCEPT?: string; REGION?: string } = {},
  SiblingStore?: SiblingCopies,
) {
  jest.resetModules();
  jest.doMock('#/platform/stores/SiblingStore', () => ({ SiblingStore }));
  jest.doMock('#/platform/device/platformOS', () => ({ platformOS: () => os }));
  jest.doMock('#/platform/settings/readBuildSettings', () => ({
    readBuildSettings: () => ({ CONCEPT: 'orvella', REGION: 'gcc', APP_GROUPS: 'group', ...settings }),
  }));
  jest.doMock('#/platform/stores/secureItems', () => ({
    secureItems: {
      get: async (key: string) => secure.get(key) ?? null,
      set: async (key: string, value: string) => {
        writes.push(key);
        secure.set(key, value);
      },
      delete: async (key: string) => void secure.delete(key),
    },
  }));
  const { StorageService } = require('./StorageService') as typeof import('./StorageService');
  const { LocalStorage } = require('#/storage/LocalStorage') as typeof import('#/storage/LocalStorage');
  const { LocaleService } = require('#/i18n/LocaleService') as typeof import('#/i18n/LocaleService');
  const token = () => LocalStorage.get<UserTokenRecord>('@token');
  return { StorageService, LocalStorage, LocaleService, token };
}

const customer: UserTokenRecord = {
  access_token: 'A',
  refresh_token: 'R',
  user_type: 'registered',
  username: 'ann@example.com',
  password: ' ',
};

beforeEach(() => {
  secure.clear();
  writes.length = 0;
});

test.each([
  { shared: 'sa', stored: 'ae', country: 'sa', user: 'ann@example.com', searches: undefined, hasLeft: true },
  { shared: 'qa', stored: 'ae', country: 'ae', user: 'ann@example.com', searches: undefined, hasLeft: true },
  { shared: '', stored: 'kw', country: 'ae', user: undefined, searches: ['dress'], hasLeft: true },
  // The same customer, typed in other letters.
  {
    shared: 'kw',
    stored: 'kw',
    country: 'kw',
    user: customer.username,
    searches: ['dress'],
    was: 'Ann@Example.com',
  },
])('a sibling app left country "$shared", this app was in $stored', async (state) => {
  const { StorageService, LocalStorage, LocaleService, token } = start('ios');
  await StorageService.saveUserToken(customer, false, false);
  await LocalStorage.set('@token', { ...customer, username: state.was ?? 'of this app' });
  await LocalStorage.set('@recentSearches', ['dress']);
  await StorageService.setSharedCountryCode(state.shared);
  await LocaleService.setLocale({ country: state.stored, language: 'en' });

  await StorageService.loadKeyChainData();

  expect((await LocaleService.getLocale()).country).toBe(state.country);
  expect((await token())?.username).toBe(state.user);
  expect(await LocalStorage.get('@recentSearches')).toEqual(state.searches);
  expect(await LocalStorage.get('@customerLeft')).toBe(state.hasLeft);
  expect(secure.has('access_token')).toBe(state.shared !== '');
});

const guest: UserTokenRecord = { access_token: 'G', user_type: 'guest' };
const theirs = customer.username;
const own = 'of this app';

/** An app whose own customer is in "at", while the siblings are in "group" with theirs. */
async function startBeside(group: string, build: { CONCEPT: string; REGION: string }, at: string) {
  await start('ios', { CONCEPT: 'dastrel' }).StorageService.saveUserToken(customer, false, false);
  secure.set('group.user_selected_country_code', group.toUpperCase());
  const app = start('ios', build);
  await app.LocalStorage.set('countrySelectionScreen', true);
  await app.LocalStorage.set('@token', { ...customer, username: own, refresh_token: 'own' });
  await app.LocaleService.setLocale({ country: at, language: 'en' });
  await app.StorageService.loadKeyChainData();
  return app;
}
const siblings = () => [secure.get('group.user_selected_country_code')?.toLowerCase(), secure.get('user_id')];

test.each([
  // brand, region, where it is, where the siblings are; then where it stays, and with whose customer
  ['nimbra', 'gcc', 'ae', 'kw', 'kw', theirs],
  ['nimbra', 'qa', 'qa', 'qa', 'qa', theirs],
  ['quillon', 'gcc', 'ae', 'kw', 'ae', theirs],
  ['elphin', 'bh', 'bh', 'ae', 'bh', theirs],
  ['dastrel', 'bh', 'bh', 'ae', 'bh', theirs],
  ['quillon', 'gcc', 'sa', 'kw', 'sa', own],
  ['elphin', 'bh', 'bh', 'sa', 'bh', own],
  ['orvella', 'in', 'in', 'ae', 'in', own],
  ['nimbra', 'gcc', 'kw', 'in', 'kw', own], // an older version of India's app was there
])('%s of "%s" in "%s" beside siblings in "%s"', async (CONCEPT, REGION, at, group, country, user) => {
  const { StorageService, LocaleService, token } = await startBeside(group, { CONCEPT, REGION }, at);
  await StorageService.saveUserCountryCode(country, await LocaleService.getLocaleHelper()); // as each boot does
  expect([await LocaleService.getCountry(), (await token())?.username]).toEqual([country, user]);
  expect(siblings()).toEqual(group === 'in' ? [at, own] : [group, theirs]);

  await StorageService.saveUserToken(guest, false, false);
  const isShared = user === theirs || group === 'in';
  expect(siblings()[1]).toBe(isShared ? undefined : theirs);
});

test('who moves to another server alone is signed out alone, and goes on with the others if the move fails', async () => {
  const { StorageService, LocaleService } = await startBeside(
    'kw',
    { CONCEPT: 'quillon', REGION: 'gcc' },
    'ae',
  );
  const locale = await LocaleService.getLocaleHelper();
  await StorageService.saveUserCountryCode('sa', locale);
  await StorageService.saveUserCountryCode('ae', locale);
  await StorageService.saveUserToken({ ...customer, refresh_token: 'renewed' }, false, false);
  expect(secure.get('refresh_token')).toBe('renewed');

  await StorageService.saveUserCountryCode('sa', locale);
  await StorageService.userTokenClear();
  await StorageService.saveUserToken(guest, false, false);
  expect(siblings()).toEqual(['kw', theirs]);
  expect(await StorageService.checkAppRefresh()).toBe(false);

  // Back on their server, it signs in for all.
  await StorageService.saveUserCountryCode('ae', locale);
  await StorageService.saveUserToken({ ...customer, username: own }, false, false);
  expect(siblings()).toEqual(['kw', own]);
});

test('siblings that cannot be read are where they were last seen', async () => {
  const build = { CONCEPT: 'quillon', REGION: 'gcc' };
  await startBeside('kw', build, 'ae');
  const { StorageService, LocalStorage, LocaleService } = start('ios', build);
  await LocalStorage.set('@groupCountry', 'kw');
  jest.spyOn(secure, 'get').mockImplementation(() => {
    throw new Error('locked');
  });
  await StorageService.loadKeyChainData();
  await StorageService.saveUserCountryCode('ae', await LocaleService.getLocaleHelper());
  jest.restoreAllMocks();
  expect(siblings()).toEqual(['kw', theirs]);
});

test.each([
  ['gcc', [], undefined],
  ['bh', [], undefined],
  ['gcc', ['tvnimbraae://?'], 'ann@example.com'],
])(
  'region %s: installed anew on an iPhone beside the siblings %j, the app starts with %s',
  async (REGION, installed, user) => {
    await start('ios', { REGION }).StorageService.saveUserToken(customer, false, false);
    const { StorageService, LocalStorage, LocaleService, token } = start('ios', { REGION });
    await LocalStorage.remove('@locale'); // what an app keeps by itself goes with it
    await LocaleService.getLocale(); // the first text on the screen asks for it
    const { Linking } = require('react-native') as typeof import('react-native');
    jest.spyOn(Linking, 'canOpenURL').mockImplementation(async (url) => installed.includes(url as never));
    await StorageService.loadKeyChainData();
    expect((await token())?.username).toBe(user);
    expect(await StorageService.isLoggedInUser()).toBe(!!user);
  },
);

test.each(['ios', 'android'] as const)(
  'on %s a shopper stays in their shop when an update no longer finds the shared entries',
  async (os) => {
    const { StorageService, LocalStorage, LocaleService } = start(os);
    await LocalStorage.set('countrySelectionScreen', true);
    await LocaleService.setLocale({ country: 'kw', language: 'ar' });
    await StorageService.saveCart('code', 'guid');
    secure.clear();

    await StorageService.loadKeyChainData();
    expect(await LocaleService.getLocale()).toEqual({ country: 'kw', language: 'ar' });
    expect(await LocalStorage.get('@guest_cart_guid')).toBe('guid');

    const sibling = start(os, { CONCEPT: 'nimbra' });
    await sibling.StorageService.loadKeyChainData();
    expect(await sibling.LocaleService.getLocale()).toEqual({ country: 'kw', language: 'ar' });
    expect(await sibling.LocalStorage.get('@guest_cart_guid')).toBe('guid');
  },
);

test('India’s app stays in English beside siblings in Arabic', async () => {
  await start('ios').StorageService.setUserCountryLanguage({ country: 'in', language: 'ar' });
  const { StorageService, LocaleService } = start('ios', { REGION: 'in' });
  expect(await StorageService.getSharedLocale()).toEqual({ country: 'in', language: 'en' });
  await StorageService.loadKeyChainData();
  expect(await LocaleService.getLanguage()).toBe('en');
});

test.each([
  ['ios', ['access_token', 'refresh_token', 'user_type', 'user_id', 'anonymous_token', 'app_state_changed']],
  [
    'android',
    ['account_name', 'account_is_facebook', 'USERACCESSTOKEN', 'REFRESHTOKEN', 'user_type', 'user_id'].concat(
      'ACCESSTOKEN',
      'app_state_changed',
    ),
  ],
] as const)(
  'on %s a customer reaches the secure store first, then this app, without a password',
  async (os, keys) => {
    const { StorageService, LocalStorage, token } = start(os);
    const set = jest.spyOn(LocalStorage, 'set').mockImplementation(async (key) => void writes.push(key));
    await StorageService.saveUserToken(customer, false, false);
    expect(writes.filter((key) => !/^(@locale|group\.)/.test(key))).toEqual([...keys, '@token']);
    set.mockRestore();
    await StorageService.saveUserToken(customer, false, false);
    expect(await token()).toEqual({ ...customer, password: undefined });
  },
);

test('tokens stay out of the plain store, and each app finds its own again after a restart', async () => {
  await start('ios').StorageService.saveUserToken(customer, false, false);
  const plain = require('@react-native-async-storage/async-storage') as typeof AsyncStorage;
  expect(JSON.stringify(await plain.multiGet(await plain.getAllKeys()))).not.toContain('access_token');

  const updated = start('ios', { CONCEPT: 'brasko' });
  const oldest = require('@react-native-async-storage/async-storage') as typeof AsyncStorage;
  await oldest.setItem('@token', JSON.stringify(customer));
  expect(await updated.token()).toMatchObject({ refresh_token: 'R' });

  expect(await start('ios', { CONCEPT: 'nimbra' }).token()).toBeUndefined();
  const again = start('ios');
  expect(await again.token()).toMatchObject({ refresh_token: 'R' });
  const older = require('@react-native-async-storage/async-storage') as typeof AsyncStorage;
  await older.setItem('@token', JSON.stringify(customer));
  jest.spyOn(older, 'removeItem').mockRejectedValueOnce(new Error('The disk is full'));
  await again.StorageService.userTokenClear();
  expect(await again.token()).toBeUndefined();
  await again.StorageService.userTokenClear();
  expect(await older.getItem('@token')).toBeNull();
  expect(await start('ios').token()).toBeUndefined();
});

test.each(['ios', 'android'] as const)('on %s a guest comes back as a guest', async (os) => {
  const { StorageService, token } = start(os);
  await StorageService.saveUserToken({ ...customer, facebookToken: 'F' }, true, false);
  await StorageService.saveUserToken({ access_token: 'G', user_type: 'guest' }, false, false);
  expect([...secure.values()].join()).not.toMatch(/F|ann@/);
  await StorageService.loadAccessTokenFromKeychain();
  expect(await token()).toMatchObject({ access_token: 'G', user_type: 'guest', username: 'anonymous' });
  expect(await StorageService.isLoggedInUser()).toBe(false);
});

test('after an update on a full disk, an app still takes over the sign-in that a sibling has renewed', async () => {
  const { StorageService, LocalStorage, token } = start('ios');
  await StorageService.saveUserToken(customer, false, false);
  await StorageService.setSharedCountryCode('ae');
  await StorageService.loadKeyChainData();
  // Older versions made no such note.
  await LocalStorage.remove('@groupCountry');
  secure.set('refresh_token', 'renewed');
  const plain = require('@react-native-async-storage/async-storage') as typeof AsyncStorage;
  const write = jest.spyOn(plain, 'setItem').mockRejectedValue(new Error('The disk is full'));
  await StorageService.loadKeyChainData();
  write.mockRestore();
  expect(await token()).toMatchObject({ refresh_token: 'renewed' });
});

test.each(['ios', 'android'] as const)('on %s a broken secure store keeps nobody out', async (os) => {
  const { StorageService, token } = start(os);
  jest.spyOn(secure, 'set').mockImplementation(() => {
    throw new Error('broken');
  });
  await StorageService.saveUserToken({ access_token: 'G', user_type: 'guest' }, false, false);
  await StorageService.resetApplicationStateChangedFlag();
  jest.restoreAllMocks();
  expect(await token()).toMatchObject({ access_token: 'G' });
});

test.each([
  ['ios', 1, ''],
  ['ios', 100, ''],
  ['ios', 100, 'country'],
  ['android', 100, ''],
] as const)('on %s a customer outlives a store that fails %i times at "%s"', async (os, times, entry) => {
  await start(os, { CONCEPT: 'nimbra' }).StorageService.saveUserToken(customer, false, false);
  const { StorageService, token } = start(os);
  let left: number = times;
  const read = secure.get.bind(secure);
  jest.spyOn(secure, 'get').mockImplementation((key) => {
    if (left === 0 || !key.includes(entry)) return read(key);
    left -= 1;
    throw new Error('busy');
  });
  await StorageService.loadKeyChainData();
  expect((await token())?.username).toBe(times === 1 ? customer.username : undefined);
  if (times > 1) await StorageService.saveUserToken({ access_token: 'G', user_type: 'guest' }, false, false);
  jest.restoreAllMocks();
  const { HybrisAuthenticationService } =
    require('./HybrisAuthenticationService') as typeof import('./HybrisAuthenticationService');
  await HybrisAuthenticationService.clearGuestUserData(); // as when the guest's token has run out

  const next = start(os);
  await next.StorageService.loadKeyChainData();
  expect(await next.token()).toMatchObject({ username: customer.username, refresh_token: 'R' });
});

test.each([1, 100])('the customer of India’s app outlives a store that fails %i times', async (times) => {
  async function launch() {
    const app = start('ios', { REGION: 'in' });
    await app.LocalStorage.set('countrySelectionScreen', true);
    await app.StorageService.loadKeyChainData();
    return app;
  }
  await (await launch()).StorageService.saveUserToken(customer, false, false);
  let left = times;
  const read = secure.get.bind(secure);
  jest.spyOn(secure, 'get').mockImplementation((key) => {
    if (left === 0) return read(key);
    left -= 1;
    throw new Error('busy');
  });
  const { StorageService } = await launch();
  if (times > 1) await StorageService.saveUserToken(guest, false, false);
  jest.restoreAllMocks();
  expect(await (await launch()).token()).toMatchObject({ username: customer.username, refresh_token: 'R' });
});

test.each(['ios', 'android'] as const)('on %s each app of the group learns once of a change', async (os) => {
  const first = start(os, { CONCEPT: 'orvella' }).StorageService;
  const second = start(os, { CONCEPT: 'orvella', REGION: 'qa' }).StorageService;
  await first.setApplicationStateChangedFlag();
  expect([await first.checkAppRefresh(), await second.checkAppRefresh()]).toEqual([false, true]);
  await second.resetApplicationStateChangedFlag();
  expect([await first.checkAppRefresh(), await second.checkAppRefresh()]).toEqual([false, false]);
  expect(secure.get('app_state_changed')).toBe('orvella$orvella.qa');
});

test.each([
  ['in', 'ae', 'in'],
  ['bh', 'kw', 'bh'],
  ['gcc', 'KW', 'kw'],
])('a build for region "%s" that is given country %s keeps %s', async (REGION, given, kept) => {
  const { StorageService, LocaleService } = start('ios', { REGION });
  await StorageService.saveUserCountryCode(given, await LocaleService.getLocaleHelper());
  expect(await LocaleService.getCountry()).toBe(kept);
  expect(await StorageService.getSharedCountryCode()).toBe(kept);
});

describe('on Android, where each app keeps a copy of its own', () => {
  const copies = new Map<string, string>();
  beforeEach(() => copies.clear());
  afterEach(() => jest.restoreAllMocks());

  async function launch(CONCEPT: string) {
    const app = start(
      'android',
      { CONCEPT },
      {
        readCopies: async () => [...copies.values()],
        writeCopy: async (_group, copy) => void copies.set(CONCEPT, copy),
      },
    );
    await app.StorageService.loadKeyChainData();
    await app.StorageService.resetApplicationStateChangedFlag();
    return app;
  }

  test('a new app takes over customer and country, and keeps them when the first is uninstalled', async () => {
    const first = await launch('orvella');
    await first.LocaleService.setLocale({ country: 'kw', language: 'ar' });
    await first.StorageService.saveUserToken(customer, false, false);
    copies.set('of another version', '{"user_id":7,"REFRESHTOKEN":["X"]}').set('broken', '{');
    await launch('nimbra');
    copies.delete('orvella');

    const second = await launch('nimbra');
    expect(await second.token()).toMatchObject({ username: 'ann@example.com', refresh_token: 'R' });
    expect(await second.LocaleService.getLocale()).toEqual({ country: 'kw', language: 'ar' });
  });

  test('a sign-out reaches a running sibling once, even after the clock was put back', async () => {
    const first = await launch('orvella');
    await first.StorageService.saveUserToken(customer, false, false);
    const second = await launch('nimbra');
    jest.spyOn(Date, 'now').mockReturnValue(1000);
    await second.StorageService.saveUserToken(guest, false, false);

    expect(await first.StorageService.checkAppRefresh()).toBe(true);
    await first.StorageService.loadKeyChainData();
    await first.StorageService.resetApplicationStateChangedFlag();

    expect(await first.token()).toMatchObject({ ...guest, refresh_token: '' });
    for (const { StorageService } of [first, second]) {
      expect(await StorageService.checkAppRefresh()).toBe(false);
      expect(await StorageService.isLoggedInUser()).toBe(false);
    }
  });
});
