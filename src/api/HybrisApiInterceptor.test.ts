import { createStore } from 'redux';
import { StoreProviderService } from '#/events/StoreProviderService';
import { type FakeAnswer, fakeFetch, type SentRequest } from '#/http/fakeFetch';
import { HybrisClient } from './HybrisClient';

jest.mock('#/platform/device/random', () => ({ randomUUID: () => require('node:crypto').randomUUID() }));

const network = { isConnected: true };
const reports: unknown[] = [];
const refusal: FakeAnswer = { status: 401, body: { errors: [{ type: 'InvalidTokenError' }] } };

let token: string;
let shopper: string;
let renewals: number;
const helper = {
  getAccessToken: async () => token,
  sameShopper() {
    const asker = shopper;
    return () => shopper === asker;
  },
  getTraceId: async () => 'trace',
  saveTraceId: jest.fn(async () => undefined),
  clearGuestUserData: async () => {
    token = '';
  },
  refreshTokens: async () => {
    renewals += 1;
    await new Promise((resolve) => setTimeout(resolve, 20));
    token = `new${renewals}`;
  },
};

beforeEach(() => {
  token = 'old';
  shopper = 'Sam';
  renewals = 0;
  network.isConnected = true;
  reports.length = 0;
  StoreProviderService.init(() =>
    createStore(
      (state = { network }, { payload }: { type: string; payload?: { type: string; payload: unknown } }) => {
        if (payload?.type === 'TrackAPIResponseDuration') reports.push(payload.payload);
        return state;
      },
    ),
  );
  HybrisClient.updateClient('https://shop.example.com/ws');
  HybrisClient.setAuthHelper(helper);
});

const only = (valid: string) => (request: SentRequest) =>
  request.headers.access_token === valid ? { body: { url: request.url } } : refusal;
const tokens = (sent: readonly SentRequest[]) => sent.map(({ headers }) => headers.access_token);

test('calls that find the token expired wait for one renewal, then each is sent once more', async () => {
  const sent = fakeFetch((request) => {
    // The last refusal arrives while the renewal is under way.
    const delay = request.url.endsWith('/3') ? 10 : 0;
    return new Promise((resolve) => setTimeout(() => resolve(only('new1')(request)), delay));
  });
  const answers = await Promise.all(['/1', '/2', '/3'].map((url) => HybrisClient.instance.get(url)));
  expect(answers).toEqual([1, 2, 3].map((id) => ({ url: `https://shop.example.com/ws/${id}` })));
  expect(renewals).toBe(1);
  expect(tokens(sent)).toEqual(['old', 'old', 'old', 'new1', 'new1', 'new1']);
  expect(new Set(sent.map(({ headers }) => headers['X-Request-ID'])).size).toBe(6);
  expect(reports).toHaveLength(6);
});

test('a late refusal of a token that was replaced meanwhile needs no renewal', async () => {
  const sent = fakeFetch((request) => {
    if (request.headers.access_token === 'old') token = 'newer';
    return only('newer')(request);
  });
  await HybrisClient.instance.get('/late');
  expect(renewals).toBe(0);
  expect(tokens(sent)).toEqual(['old', 'newer']);
});

test.each([
  ['read is read', 'get', 2],
  ['done is not done', 'post', 1],
] as const)('what was refused and can be %s for who has signed in since', async (_, method, times) => {
  const sent = fakeFetch((request) => {
    [token, shopper] = ['hers', 'Sara'];
    return only('hers')(request);
  });
  await HybrisClient.instance[method]('/x').catch(() => undefined);
  expect(sent).toHaveLength(times);
});

test.each<[string, string, FakeAnswer, number]>([
  ['a second refusal', '/x', refusal, 2],
  ['a refused sign-in', '/ae/oauth/token', refusal, 1],
  ['a refused Facebook sign-in', '/v2/s/en/customer/loginFacebook', refusal, 1],
  ['a refusal without reasons', '/x', { status: 403, body: {} }, 1],
])('%s ends the call', async (_, url, answer, times) => {
  const sent = fakeFetch(() => answer);
  await expect(HybrisClient.instance.post(url)).rejects.toMatchObject({
    details: { statusCode: answer.status },
  });
  expect(sent).toHaveLength(times);
});

test('a failing renewal fails the calls that waited, and the next call tries again', async () => {
  fakeFetch(only('new1'));
  const refreshTokens = jest.spyOn(helper, 'refreshTokens').mockRejectedValueOnce(new Error('No guests'));
  const calls = await Promise.allSettled(['/1', '/2'].map((url) => HybrisClient.instance.get(url)));
  expect(calls.map((call) => (call as PromiseRejectedResult).reason.message)).toEqual(
    Array(2).fill('Error from API Client'),
  );
  refreshTokens.mockRestore();
  expect(await HybrisClient.instance.get('/3')).toBeDefined();
});

test("a partner's sign-in that was refused is told as that, though the renewal fails, too", async () => {
  const sent = fakeFetch(only('new1'));
  const refreshTokens = jest.spyOn(helper, 'refreshTokens').mockRejectedValueOnce(new Error('No guests'));
  await expect(HybrisClient.instance.post('/customer/loginFacebook')).rejects.toMatchObject({
    details: { statusCode: 401 },
  });
  expect(tokens(sent)).toEqual(['old']);
  refreshTokens.mockRestore();
});

test('a renewal that signs the customer out ends their calls, which are not sent for the guest', async () => {
  const sent = fakeFetch(only('new1'));
  const refreshTokens = jest.spyOn(helper, 'refreshTokens').mockImplementationOnce(async () => {
    token = '';
  });
  await expect(HybrisClient.instance.post('/x')).rejects.toMatchObject({ details: { statusCode: 401 } });
  expect(tokens(sent)).toEqual(['old']);
  refreshTokens.mockRestore();
});

test('offline nothing is sent or timed', async () => {
  network.isConnected = false;
  const sent = fakeFetch(() => ({}));
  await expect(HybrisClient.instance.get('/x')).rejects.toMatchObject({ details: { statusCode: 503 } });
  expect([sent, reports]).toEqual([[], []]);
});

test('each call says who asks, but foreign hosts and sign-in never get the token', async () => {
  const sent = fakeFetch(() => ({ body: { a: 1 }, headers: { 'x-trace-id': 'handed' } }));
  await HybrisClient.instance.get('/v2/s/en/traceId', { appId: 'A' });
  expect(sent[0].headers).toMatchObject({
    access_token: 'old',
    'Content-Type': 'application/json',
    'X-Trace-ID': 'trace',
    tvg_oattr_type: 'rn-i',
  });
  expect(helper.saveTraceId).toHaveBeenCalledWith('handed');
  expect(reports).toEqual([
    expect.objectContaining({ endPoint: '/v2/s/en/traceId', httpCode: 200, duration: expect.any(Number) }),
  ]);
  await HybrisClient.instance.get('https://shop.example.com.evil.example/x');
  await HybrisClient.instance.post('/ae/oauth/token');
  expect(tokens(sent)).toEqual(['old', undefined, undefined]);
});
