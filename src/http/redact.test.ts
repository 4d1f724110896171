import { redact } from './redact';

test('credentials are left out wherever they lie', () => {
  const request = {
    method: 'POST',
    url: '/users?access_token=s3cret&appKey=s3cret&id=1',
    data: 'password=s3cret',
  };
  const failure = Object.assign(new Error('Refused'), {
    config: { ...request, headers: { Authorization: 's3cret', 'X-Trace-ID': 't' } },
    response: { status: 400, data: { errors: [{ type: 'A' }], refreshToken: 's3cret' } },
  });
  expect(redact({ failure })).toEqual({
    failure: {
      message: 'Refused',
      config: { method: 'POST', url: '/users?access_token=&appKey=&id=1', headers: { 'X-Trace-ID': 't' } },
      response: { status: 400, data: { errors: [{ type: 'A' }] } },
    },
  });
  expect(failure.config.data).toBe('password=s3cret');
});
