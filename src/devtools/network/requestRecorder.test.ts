import { waitFor } from '@testing-library/react-native';
import { requestRecorder } from './requestRecorder';

const network = jest.fn();

beforeAll(() => {
  globalThis.fetch = network;
  requestRecorder.start();
});

interface Exchange {
  readonly url?: string;
  readonly headers?: Record<string, string>;
  readonly body?: string;
  readonly answerHeaders?: Record<string, string>;
  readonly answer?: string;
}

async function recorded({ url = '/shop', headers, body, answerHeaders, answer = '{}' }: Exchange) {
  const clone = () => ({ text: async () => answer });
  network.mockResolvedValue({ status: 200, headers: new Headers(answerHeaders), clone });
  await fetch(url, { method: 'POST', headers, body });
  expect(network).toHaveBeenLastCalledWith(url, { method: 'POST', headers, body });
  await waitFor(() => expect(requestRecorder.list()[0].answer).toBeDefined());
  return requestRecorder.list()[0];
}

const json = JSON.stringify;

test.each<[string, Exchange]>([
  ['an address', { url: '/pw/change?token=s3cret&key=s3cret2&x-algolia-api-key=s3cret3' }],
  ['an address within an address', { url: `/go?to=${encodeURIComponent('/pw?a=1&token=s3cret')}` }],
  [
    'headers',
    { headers: { 'Access-Token': 's3cret', Authorization: 'Bearer s3cret2', identity_token: 's3cret3' } },
  ],
  [
    'an answer’s headers',
    { answerHeaders: { 'Set-Cookie': 'id=s3cret', location: '/in#access_token=s3cret2' } },
  ],
  ['a sign-in', { body: 'username=a%40b.c&password=s3cret&client_secret=s3cret2' }],
  ['a change of password', { body: 'old=s3cret&new=s3cret2' }],
  ['one-time codes', { body: 'otp=s3c&otpValue=s3c' }],
  ['a gift card', { body: json({ cardNumber: 's3cret', pin: 's3c' }) }],
  ['a record within a form', { body: `extra=${encodeURIComponent(json({ cvvNumber: 's3c' }))}` }],
  [
    'a gateway’s signed request',
    {
      answer: json({
        signature: 's3cret',
        access_code: 's3cret2',
        token_name: 's3cret3',
        merchant_extra3: 's3cret4',
      }),
    },
  ],
  [
    'a card’s number under any name',
    { url: '/passes/4111111111111111.pkpass', answer: json({ note: '4111 1111 1111 1111' }) },
  ],
  [
    'a refusal that repeats it',
    {
      headers: { Authorization: 'Bearer s3cret' },
      answer: json({ message: 'Invalid access token: s3cret' }),
    },
  ],
  [
    'an answer too long to keep whole',
    { answer: json({ access_token: 's3cret', rest: 'x'.repeat(30_000) }) },
  ],
  ['an answer that broke off', { answer: '{"access_token":"s3cret","refr' }],
  ['a page', { answer: '<a href="/orders?access_token=s3cret">Orders</a><input name="cvv" value="s3c">' }],
])('no secret is kept of %s', async (_, exchange) => {
  expect(json(await recorded(exchange))).not.toMatch(/s3c|4111/);
});

test('all else is kept', async () => {
  const url = '/products/6291100000011?fields=FULL&q=red%20dress';
  const answer = { pincode: '560001', shippingAddress: { town: 'Dubai' }, key: 'size', isOtpRequired: true };
  expect(
    await recorded({
      url,
      headers: { 'X-Trace-ID': 't' },
      body: 'username=a%40b.c&password=s3cret',
      answer: json(answer),
    }),
  ).toMatchObject({
    url,
    status: 200,
    headers: 'x-trace-id: t',
    body: 'username=a%40b.c&password=•••',
    answer: json(answer, null, 2),
  });
});
