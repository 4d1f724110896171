import { redact } from './redact';

test('credentials are left out wherever they lie', () => {
  const request = {
    method: 'POST',
    url: '/users?access_token=s3cret&appKey=s3cret&id=1',
    data: 'password=s3cret',
  };
  const failure = Object.assign(new Error('Refused'), {
    config: { ...request, headers: { Authorization: 's3cret', 'X-Trace-ID': 't' } },
    response: {
      status: 400,
      data: { errors: [{ type: 'CartError', subject: 's3cret' }], refreshToken: 's3cret' },
    },
  });
  expect(redact({ failure })).toEqual({
    failure: {
      message: 'Refused',
      config: { method: 'POST', url: '/users?access_token=&appKey=&id=1', headers: { 'X-Trace-ID': 't' } },
      response: { status: 400, data: { errors: [{ type: 'CartError' }] } },
    },
  });
  expect(failure.config.data).toBe('password=s3cret');
});

test.each([
  ['/v2/shop/en/users/ann+b@example.com/carts/0001/entries', '/v2/shop/en/users/{id}/carts/{id}/entries'],
  ['/users/anonymous/carts/87b8e262-1a73?fields=FULL', '/users/anonymous/carts/{id}?fields=FULL'],
  ['{"url":"/users/anonymous@example.com"}', '{"url":"/users/{id}"}'],
  ['/users/anonymous/carts?fields=FULL', '/users/anonymous/carts?fields=FULL'],
  ['hybris/users/login', 'hybris/users/login'],
  ['/verify?mobileNumber=%2B971501&mail=ann%40example.com', '/verify?mobileNumber=&mail={email}'],
  [
    '{"errors":[{"type":"DuplicateUidError","message":"ann@example.com is taken","subject":"ann@example.com"}]}',
    '{"errors":[{"type":"DuplicateUidError","message":"{email} is taken","subject":"{email}"}]}',
  ],
  ['{"errors":[{"type":"CartError","subject":"87b8e262"}]}', '{"errors":[{"type":"CartError"}]}'],
])('%s is written as %s', (text, written) => {
  expect(redact(text)).toBe(written);
});
