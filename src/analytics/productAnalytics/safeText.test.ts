/*
 * Checks that `safeText` removes credentials whatever the masking switch says, and that configured
 * patterns are applied on top once it is on.
 */
import { ConfigHelper } from '#/config/ConfigHelper';
import { safeText } from './safeText';

const masking = jest.spyOn(ConfigHelper, 'isMaskingEnabled').mockReturnValue(false);

// The rows cover escaped quotes, JSON inside JSON, URL parameters and bare numbers. "shipping"
// must survive although it contains "pin".
test.each([
  [
    { password: 'a"b\\c', name: 'kept' },
    { password: 'XXXXX', name: 'kept' },
  ],
  [
    { body: JSON.stringify({ newPassword: 'a"b', name: 'kept' }) },
    { body: '{"newPassword":"XXXXX","name":"kept"}' },
  ],
  [
    { url: '/x?otp=12345&shipping=kept&refresh_token=t' },
    { url: '/x?otp=XXXXX&shipping=kept&refresh_token=XXXXX' },
  ],
  [
    { params: { cardNumber: 4111111111111111, token: 't' } },
    { params: { cardNumber: 'XXXXX', token: 'XXXXX' } },
  ],
])('credentials go even with masking off: %j', (given, safe) => {
  // Parsing first also proves that the masked text is still valid JSON.
  expect(JSON.parse(safeText(given))).toEqual(safe);
});

test('a configured mask takes every match', () => {
  masking.mockReturnValue(true);
  jest.spyOn(ConfigHelper, 'getMaskKeys').mockReturnValue({ 'cellphone(.*?),': 'X,' });
  expect(safeText('cellphone 1, cellphone 2, town')).toBe('"X, X, town"');
});
