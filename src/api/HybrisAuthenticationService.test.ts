import { ConfigHelper } from '#/config/ConfigHelper';
import { StoreProviderService } from '#/events/StoreProviderService';
import type { ApiClient } from '#/http/ApiClient';
import { ApiClientError } from '#/http/ApiClientError';
import { NavigationService } from '#/navigation/NavigationService';
import { forgetWebPages } from '#/platform/device/forgetWebPages';
import { LocalStorage } from '#/storage/LocalStorage';
import { HybrisAuthenticationService as Service } from './HybrisAuthenticationService';
import { HybrisClient } from './HybrisClient';
import { UserRepository } from './UserRepository';
import type { UserTokenRecord } from './UserTokenRecord';

jest.mock('#/platform/stores/secureItems', () => {
  const items = new Map<string, string>();
  return {
    secureItems: {
      get: async (key: string) => items.get(key) ?? null,
      set: async (key: string, value: string) => void items.set(key, value),
      delete: async (key: string) => void items.delete(key),
    },
  };
});

jest.mock('#/platform/device/forgetWebPages', () => ({ forgetWebPages: jest.fn(async () => {}) }));

const customer: UserTokenRecord = {
  access_token: 'old',
  refresh_token: 'R1',
  user_type: 'registered',
  username: 'ann@example.com',
};
const refusal = new ApiClientError('refused', { statusCode: 400 });
const stored = () => LocalStorage.get<UserTokenRecord>('@token');

/** Answers the token endpoint; the grant tells which call it is. */
const post = jest.fn<Promise<unknown>, [path: string, body: string]>();
const grants = () => post.mock.calls.map(([, body]) => /grant_type=(\w+)/.exec(body)?.[1]);
const dispatched: string[] = [];
const opened: string[] = [];
let screen = 'home';

HybrisClient.instance = { post } as unknown as ApiClient;
StoreProviderService.init(
  () => ({ dispatch: ({ type }: { type: string }) => dispatched.push(type) }) as never,
);

beforeEach(async () => {
  screen = 'home';
  dispatched.length = opened.length = 0;
  jest.spyOn(NavigationService, 'getCurrentScreen').mockImplementation(() => screen);
  jest.spyOn(NavigationService, 'navigationToScreen').mockImplementation((name) => void opened.push(name));
  post.mockReset().mockImplementation(async (_path, body) => ({
    access_token: body.includes('client_credentials') ? 'guest' : 'new',
  }));
  await Service.flushTokens();
});

test.each([
  ['nothing stored', undefined, false, 'guest', ['client_credentials']],
  ['a record without a token', { ...customer, access_token: '' }, false, 'guest', ['client_credentials']],
  ['a guest', { access_token: 'G', user_type: 'guest' }, false, 'G', []],
  ['a customer at start', customer, true, 'old', []],
  ['a customer after a refusal', customer, false, 'new', ['refresh_token']],
] as const)('with %s the token to go on with is found', async (_, record, isInitial, token, calls) => {
  if (record) await LocalStorage.set('@token', record);
  expect((await Service.refreshTokens(isInitial))?.access_token).toBe(token);
  expect(await Service.getAccessToken()).toBe(token);
  expect(grants()).toEqual(calls);
});

test('callers at the same time share one renewal, which keeps what the answer lacks', async () => {
  await Service.saveUserToken(customer);
  const records = await Promise.all([
    Service.refreshTokens(),
    Service.refreshTokens(),
    Service.refreshTokens(true),
  ]);
  expect(post).toHaveBeenCalledTimes(1);
  expect(records[0]).toEqual({ ...customer, access_token: 'new' });
  expect(await stored()).toEqual(records[1]);
});

test.each([
  ['elsewhere', 'home', undefined, ['Splash']],
  ['on the launch screen', 'Splash', 'guest', []],
])('a refused renewal %s signs the customer out', async (_, current, token, screens) => {
  await Service.saveUserToken(customer);
  screen = current;
  post.mockRejectedValueOnce(refusal);
  jest.mocked(forgetWebPages).mockClear();
  expect((await Service.refreshTokens())?.access_token).toBe(token);
  expect((await stored())?.access_token).toBe(token);
  expect(dispatched).toEqual(['Common/RESET_USER_STATE', 'ANALYTICS/TRACK_EVENT']);
  expect(forgetWebPages).toHaveBeenCalledTimes(1);
  expect(opened).toEqual(screens);
});

test.each(['answered', 'refused'])('a renewal %s after a sign-out changes nothing', async (outcome) => {
  await Service.saveUserToken(customer);
  let settle = () => {};
  post.mockImplementationOnce(
    () =>
      new Promise((resolve, reject) => {
        settle = () => (outcome === 'refused' ? reject(refusal) : resolve({ access_token: 'late' }));
      }),
  );
  const renewal = Service.refreshTokens();
  while (!post.mock.calls.length) await Promise.resolve();
  await Service.flushTokens();
  await Service.loginGuest();
  settle();
  await renewal;
  expect(await stored()).toMatchObject({ access_token: 'guest', username: 'anonymous' });
  expect(dispatched).toEqual([]);
});

test.each([
  ['loginGuest', Service.loginGuest],
  ['refreshTokens', Service.refreshTokens],
])('a sign-in stays when the guest’s token of %s arrives at the same moment', async (_, becomeGuest) => {
  await Promise.all([Service.loginWithCredentials('ann@example.com', 'secret'), becomeGuest()]);
  expect(await stored()).toMatchObject({ access_token: 'new', username: 'ann@example.com' });
  expect(await Service.getAccessToken()).toBe('new');
});

test.each([
  ['a guest', { user_type: 'guest', username: 'anonymous' }, Service.clearGuestUserData, true],
  ['a customer who is signing out', customer, Service.flushTokens, false],
])(
  'what %s asks between two tokens is asked again for who signs in next, or not',
  async (_, record, drop, isSent) => {
    await Service.saveUserToken(record);
    await drop();
    const isHere = Service.sameShopper();
    await Service.loginWithCredentials('bea@example.com', 'secret');
    expect(isHere()).toBe(isSent);
  },
);

test('a sign-out holds when a renewal is answered at the same moment', async () => {
  await Service.saveUserToken(customer);
  let signOut: Promise<void> | undefined;
  post.mockImplementationOnce(async () => {
    signOut = Service.flushTokens();
    return { access_token: 'late' };
  });
  await Service.refreshTokens();
  await signOut;
  expect(await stored()).toBeUndefined();
  expect(await Service.getAccessToken()).toBe('');
});

test('a sign-in whose answer has no token fails and leaves the guest signed in', async () => {
  await Service.loginGuest();
  post.mockResolvedValueOnce({});
  await expect(Service.loginWithCredentials('ann@example.com', 'secret')).rejects.toThrow();
  expect(await Service.isLoggedUser()).toBe(false);
  expect(await Service.getAccessToken()).toBe('guest');
});

test.each(['answered', 'refused'])(
  'a sign-in %s after the next one was begun is given up',
  async (outcome) => {
    let settle = () => {};
    post.mockImplementationOnce(
      () =>
        new Promise((resolve, reject) => {
          settle = () => (outcome === 'refused' ? reject(refusal) : resolve({ access_token: 'late' }));
        }),
    );
    const first = Service.loginWithCredentials('ann@example.com', 'secret');
    while (!post.mock.calls.length) await Promise.resolve();
    await Service.loginWithCredentials('ben@example.com', 'secret');
    settle();
    expect(await first).toBeUndefined();
    expect(await stored()).toMatchObject({ access_token: 'new', username: 'ben@example.com' });
  },
);

test.each([
  ['bh', '/ae/oauth/token'],
  ['eg', '/oauth/token'],
  ['sa', '/sa/oauth/token'],
  ['in', '/in/oauth/token'],
])('country %s gets its tokens from %s', async (country, path) => {
  jest.spyOn(ConfigHelper, 'getCountryCode').mockReturnValueOnce(country);
  await Service.loginGuest();
  expect(post.mock.calls[0]?.[0]).toBe(path);
});

test.each([
  ['501234567', false, 'getOTP'],
  ['+971501234567', true, 'getOTPNew'],
] as const)('a one-time code for %s goes to the whole number', async (typed, isNewFlow, operation) => {
  const ask = jest.spyOn(UserRepository, operation).mockResolvedValueOnce({});
  await Service.getMobileNumberOtp(typed, 'PROFILE', isNewFlow);
  expect(ask.mock.calls[0]?.[0]).toMatchObject({
    pathParams: { userId: 'anonymous' },
    params: { mobileNumber: '+971501234567', requestPageId: 'PROFILE', affirmedRequest: false },
  });
});
