import { inPlainWords } from '#/alerts/inPlainWords';
import { ConfigHelper } from '#/config/ConfigHelper';
import { ApiClientError } from '#/http/ApiClientError';
import { I18nService } from '#/i18n/I18nService';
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

test.each([
  ['a refusal', 400, { type: 'CartError', message: 'The basket is full' }, 'The basket is full'],
  ['a configured text', 500, { type: 'VoucherError', message: 'voucher.applied' }, known['voucher.applied']],
  ['a code without one', 400, { type: 'StockError', message: 'stock.enquiry.failed' }, undefined],
  [
    'a lost sign-in',
    401,
    { type: 'UnauthorizedError', message: 'Full authentication is required' },
    undefined,
  ],
  ['a broken backend', 503, { type: 'JDBCError', message: 'No connection in the pool' }, undefined],
  ['a lost basket', 400, { type: 'CartError', reason: 'notFound', message: 'Cart not found' }, undefined],
])('%s: what a shopper reads', (_, statusCode, first, text = I18nService.t('common:genericError')) => {
  const error = new ApiClientError('', { statusCode, original: { errors: [first] } });
  const { message } = HybrisResponseHandler.error(error) as ApiClientError;
  expect(inPlainWords(message)).toBe(text);
});

test.each([[undefined], ['<html>'], [{ errors: [] }]])(
  'a body of %p leaves the error as it is',
  (original) => {
    const error = new ApiClientError('Error from API Client', { original });
    expect(HybrisResponseHandler.error(error)).toBe(error);
  },
);
