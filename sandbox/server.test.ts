import { shopper } from './customers';
/** @jest-environment node */
import { TestPhone } from './testPhone';

let phone: TestPhone;
const traceId = '/v2/orvellaae/en/traceId';

beforeEach(async () => {
  phone = new TestPhone();
  await phone.authenticate({ grant_type: 'client_credentials' });
});
afterEach(() => phone.sandbox.close());

describe('tokens', () => {
  test('an expired token is refused until it is refreshed, and a refresh token works once', async () => {
    await phone.signIn();
    const [oldToken, oldRefresh] = [phone.token, phone.refreshToken];
    await phone.control('POST', '/expire-tokens');
    expect(await phone.commerce('GET', traceId)).toMatchObject({
      status: 401,
      error: { type: 'InvalidTokenError' },
    });

    await phone.authenticate({ grant_type: 'refresh_token', refresh_token: oldRefresh });
    expect(phone.token).not.toBe(oldToken);
    const answer = await phone.commerce('GET', traceId);
    expect(answer.headers['x-trace-id']).toMatch(/^[\da-f-]{36}$/);

    const second = await phone.authenticate({ grant_type: 'refresh_token', refresh_token: oldRefresh });
    expect(second).toMatchObject({ status: 400, error: { type: 'InvalidGrantError' } });
  });

  test('tests can have every refresh refused', async () => {
    await phone.signIn();
    await phone.control('POST', '/refuse-refresh');
    const answer = await phone.authenticate({
      grant_type: 'refresh_token',
      refresh_token: phone.refreshToken,
    });
    expect(answer.error.type).toBe('InvalidGrantError');
  });
});

describe('refusals', () => {
  test.each([
    ['a wrong password', () => phone.signIn(undefined, 'wrong!'), 400, 'InvalidGrantError'],
    ['a wrong client', () => phone.authenticate({ client_id: 'x' }), 401, 'InvalidClientError'],
    ['an unknown application', () => phone.commerce('GET', traceId, { appId: 'x' }), 400, 'ValidationError'],
    ['an unknown site', () => phone.commerce('GET', '/v2/orvellaom/en/traceId'), 400, 'InvalidResourceError'],
    [
      'Egypt at the wrong address',
      () => phone.commerce('GET', '/v2/vorneg/en/traceId'),
      400,
      'InvalidResourceError',
    ],
    ['an unknown path', () => phone.commerce('GET', '/v2/orvellaae/en/nothing'), 404, 'UnknownResourceError'],
    [
      'a call without headers',
      () => phone.send({ url: `/torvaneshopscommercews${traceId}` }),
      400,
      'ValidationError',
    ],
    [
      'a damaged body',
      () =>
        phone.send({
          method: 'POST',
          url: '/x',
          headers: { 'content-type': 'application/json' },
          payload: '{',
        }),
      400,
      'ValidationError',
    ],
  ])('%s', async (_name, call, status, type) => {
    const answer = await call();
    expect(answer.status).toBe(status);
    expect(answer.body.errors).toEqual([
      { type, message: expect.stringMatching(/./), reason: expect.any(String), subject: expect.any(String) },
    ]);
  });
});

describe('the control door', () => {
  const versionFile = { url: '/mobile/rn/ver/ae/orvella.json' };

  test('changes the version file and the configuration until the reset', async () => {
    await phone.control('PATCH', '/version', { isMaintenance: { android: true }, storeUrl: null });
    const { body } = await phone.send(versionFile);
    expect(body.isMaintenance).toEqual({ ios: false, android: true });
    expect(body).not.toHaveProperty('storeUrl');

    await phone.control('PATCH', '/configuration', { saveUndoTimer: 5 });
    const address = new URL(body.prodDefaultConfig);
    expect((await phone.send({ url: address.pathname })).body).toMatchObject({ saveUndoTimer: 5 });

    await phone.control('POST', '/reset');
    expect((await phone.send(versionFile)).body.isMaintenance.android).toBe(false);
  });

  test('fails an answer as often as asked', async () => {
    await phone.control('POST', '/answers', { path: '/ver/ae/', status: 503, times: 1 });
    expect((await phone.send(versionFile)).status).toBe(503);
    expect((await phone.send(versionFile)).status).toBe(200);
  });

  test('lists the received requests in order', async () => {
    await phone.control('DELETE', '/requests');
    await phone.commerce('GET', traceId, { fields: 'FULL' });
    await phone.signIn();
    const { body } = await phone.control('GET', '/requests?path=torvane');
    expect(body).toMatchObject([
      { method: 'GET', path: `/torvaneshopscommercews${traceId}`, query: { fields: 'FULL' }, status: 200 },
      { method: 'POST', body: { grant_type: 'password' } },
    ]);
  });
});

test('behind the forwarded port of an editor in the cloud, all is asked for where the visitor is', async () => {
  const headers = {
    host: 'localhost:8080',
    'x-forwarded-host': 'shop.example',
    'x-forwarded-proto': 'https',
  };
  const { body } = await phone.sandbox.inject({ url: '/', headers });
  expect(body).toContain('"API_BASE_URL":"https://shop.example"');
});

test('tokens hold on the server that gave them, and on no other', async () => {
  await phone.signIn();
  const { token, refreshToken } = phone;
  const addressesIn = (country: string) =>
    phone.commerce('GET', `/v2/nimbra${country}/en/users/${shopper.email}/addresses`);
  expect((await addressesIn('kw')).status).toBe(200);
  expect((await addressesIn('sa')).status).toBe(200); // the test phone signs in there by itself

  phone.token = token;
  expect(await addressesIn('sa')).toMatchObject({ status: 401, error: { type: 'InvalidTokenError' } });
  const renewal = await phone.authenticate(
    { grant_type: 'refresh_token', refresh_token: refreshToken },
    'sa',
  );
  expect(renewal.status).toBe(400);
});
