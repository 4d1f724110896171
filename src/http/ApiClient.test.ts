import { createStore } from 'redux';
import { StoreProviderService } from '#/events/StoreProviderService';
import type { TrackingAction } from '#/events/TrackingAction';
import { layoutDirection } from '#/platform/look/direction';
import { raiseStateChanged } from '#/storage/stateChangedFlag';
import { logger } from '#/utils/logger';
import { ApiClient } from './ApiClient';
import type { ApiClientError } from './ApiClientError';
import { type FakeAnswer, fakeFetch } from './fakeFetch';
import { HttpResponse } from './HttpTransport';
import { HybrisApiNames } from './HybrisApiNames';

jest.mock('#/platform/look/direction', () => ({ layoutDirection: jest.fn(() => 'ltr') }));
jest.mock('#/storage/stateChangedFlag', () => ({ raiseStateChanged: jest.fn(async () => undefined) }));

const { users } = HybrisApiNames;
const client = new ApiClient({ baseUrl: 'https://shop.example.com/api/' });
const network = { isConnected: true };
let events: TrackingAction['payload'][];

beforeEach(() => {
  events = [];
  network.isConnected = true;
  jest.mocked(raiseStateChanged).mockClear();
  const keep = (state = { network }, action: { type: string; payload?: unknown }) => {
    if (action.payload) events.push(action.payload as TrackingAction['payload']);
    return state;
  };
  StoreProviderService.init(() => createStore(keep));
});

const errorOf = (call: Promise<unknown>): Promise<ApiClientError> =>
  call.then(
    () => Promise.reject(new Error('The call succeeded')),
    (error) => error,
  );

test.each<[string, FakeAnswer, unknown]>([
  ['a record', { body: { a: 1 } }, { a: 1 }],
  ['a record behind a byte order mark', { body: '\uFEFF{"a":1}' }, { a: 1 }],
  ['a text', { body: 'fine' }, 'fine'],
  ['nothing', { status: 204 }, undefined],
  ['true', { body: true }, undefined],
  ['an empty list', { body: [] }, undefined],
])('an answer of %s', async (_, answer, expected) => {
  fakeFetch(() => answer);
  const result = await client.get('/x');
  if (expected) expect(result).toEqual(expected);
  else expect(result).toBeInstanceOf(HttpResponse);
});

test('addresses, queries and bodies are sent as the backend reads them', async () => {
  const sent = fakeFetch(() => ({ body: { a: 1 } }));
  await client.get('v2/regions', { mobile: '+971 5', none: undefined });
  await client.get('https://other.example.com/list?x=1', [
    ['id', 1],
    ['id', 2],
  ]);
  await client.post('', { a: [1] });
  await client.put('/form', 'a=1');
  expect(sent.map(({ method, url, body }) => [method, url, body])).toEqual([
    ['GET', 'https://shop.example.com/api/v2/regions?mobile=%2B971%205', undefined],
    ['GET', 'https://other.example.com/list?x=1&id=1&id=2', undefined],
    ['POST', 'https://shop.example.com/api/', '{"a":[1]}'],
    ['PUT', 'https://shop.example.com/api/form', 'a=1'],
  ]);
});

test('without a connection the shopper reads so, and nothing is reported', async () => {
  network.isConnected = false;
  fakeFetch(() => Promise.reject(new TypeError('Network request failed')));
  const english = await errorOf(client.get('/x'));
  expect(english.details).toEqual({ statusCode: 503, message: english.message });
  expect(english.message).toMatch(/^We’re having trouble connecting/);
  jest.mocked(layoutDirection).mockReturnValueOnce('rtl');
  expect((await errorOf(client.get('/x'))).message).toMatch(/^يتعذر/);
  expect(events).toEqual([]);
});

test('a call is given up after its time-out', async () => {
  fakeFetch(() => undefined);
  const error = await errorOf(client.get('/slow', {}, { timeout: 20 }));
  expect(error.toString()).toBe(
    '{"message":"Error from API Client","details":{"message":"Error from API Client"}}',
  );
  expect(events[0].payload).toMatchObject({ apiError: { message: 'Timeout of 20ms.' } });
});

test('a call that nobody answers comes to an end by itself', async () => {
  jest.useFakeTimers();
  fakeFetch(() => undefined);
  const error = errorOf(client.get('/lost'));
  await jest.advanceTimersByTimeAsync(60_000);
  jest.useRealTimers();
  expect((await error).message).toBe('Error from API Client');
});

test('each backend error is reported, one of missing stock by its product', async () => {
  const errors = [
    { type: 'InsufficientStockError', subject: '77' },
    { type: 'CartError', message: 'gone' },
  ];
  fakeFetch(() => ({ status: 400, body: { errors } }));
  const error = await errorOf(client.post('/carts/1', {}, {}, { timeout: 1000 }));
  expect(error.details).toMatchObject({
    statusCode: 400,
    original: { errors },
    description: JSON.stringify({ errors }),
  });
  expect(events.map(({ type, payload }) => [type, payload]).slice(1)).toEqual([
    ['product-out-of-stock', { productCode: '77', eventName: 'pdp_add_cart_low_qty' }],
    ['api-error', { endPoint: '/carts/{id}', errorCode: '400', traceId: '', message: 'CartError' }],
  ]);
});

test('a wrong password is no API error, and its report holds no credentials', async () => {
  fakeFetch(() => ({ status: 400, body: { errors: [{ type: 'InvalidGrantError' }] } }));
  const request = {
    method: 'POST',
    url: '/oauth/token',
    data: 'username=a&password=s3cret',
    headers: { access_token: 's3cret', identity_token: 's3cret', authorization_code: 's3cret' },
  };
  const logged = jest.spyOn(console, 'warn').mockImplementation();
  logger.setDebugMode(true);
  await errorOf(client.request(request, { apiName: users.login }));
  expect(events.map(({ type }) => type)).toEqual(['PostHogTrackAPIError']);
  logger.setDebugMode(false);
  expect(logged).toHaveBeenCalled();
  expect(JSON.stringify([events, logged.mock.calls])).not.toContain('s3cret');
  logged.mockRestore();
});

test('an error page is reported twice', async () => {
  fakeFetch(() => ({ status: 500, body: '<html>' }));
  expect((await errorOf(client.get('/x'))).details.description).toBe('"<html>"');
  expect(
    events.map(({ payload }) => String((payload as { apiClientError: Error }).apiClientError.message)),
  ).toEqual(['Response is not a JSON. Response content', 'Error from API Client']);
});

test('the sibling apps hear of calls that change the signed-in state, also when raising the flag fails', async () => {
  fakeFetch(() => ({ body: { a: 1 } }));
  jest.mocked(raiseStateChanged).mockRejectedValue(new Error('locked'));
  for (const apiName of [users.getAddress, users.changePassword, users.getPayments, users.deletePaymentCard])
    await client.get('/x', {}, { apiName });
  expect(raiseStateChanged).toHaveBeenCalledTimes(4);
  for (const apiName of [users.loginWithApple, users.getProfile, '']) await client.get('/x', {}, { apiName });
  expect(raiseStateChanged).toHaveBeenCalledTimes(4);
});

test('a client needs a web address', () => {
  expect(() => new ApiClient({ baseUrl: '/torvaneshopscommercews' })).toThrow('Base url is not valid');
});
