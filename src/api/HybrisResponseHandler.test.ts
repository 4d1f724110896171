import { ConfigHelper } from '#/config/ConfigHelper';
import { ApiClientError } from '#/http/ApiClientError';
import { HybrisResponseHandler } from './HybrisResponseHandler';

const known = { 'voucher.applied': 'This voucher is already in use' };

beforeEach(() => {
  jest.spyOn(ConfigHelper, 'getApiErrorMessages').mockReturnValue(known);
  jest.spyOn(ConfigHelper, 'getApiErrorMessagesByError').mockReturnValue(known['voucher.applied']);
});

test.each([
  [400, { type: 'VoucherError', message: 'voucher.applied' }, 'This voucher is already in use'],
  [400, { type: 'CartError', message: 'Cart gone' }, 'Cart gone'],
  [400, { type: 'CartError', message: 'constructor' }, 'constructor'],
  [400, { type: 'CartError' }, 'Error from API Client'],
  [400, { type: 'NullPointerError', message: 'at line 3' }, ''],
  [500, { type: 'NullPointerError', message: 'at line 3' }, 'at line 3'],
])('status %d with %p reads "%s"', (statusCode, first, message) => {
  const errors = [first, { type: 'Another' }];
  const details = {
    statusCode,
    message: 'Error from API Client',
    description: '{}',
    errors: [],
    original: { errors },
  };
  const error = HybrisResponseHandler.error(new ApiClientError('Error from API Client', details));
  expect(error).toMatchObject({ message, details: { ...details, message, errors, errorType: first.type } });
});

test.each([[undefined], ['<html>'], [{ errors: [] }]])(
  'a body of %p leaves the error as it is',
  (original) => {
    const error = new ApiClientError('Error from API Client', { original });
    expect(HybrisResponseHandler.error(error)).toBe(error);
  },
);
