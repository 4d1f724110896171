import { displayPhone } from './displayPhone';

test.each([
  ['04-1234567', false, '04-1234567'],
  ['04-1234567', true, '1234567-04'],
  ['+971-4-1234567', true, '\u202a+971-4-1234567\u202c'],
])('%s, right to left: %s', (phone, isRTL, shown) => {
  expect(displayPhone(phone, isRTL)).toBe(shown);
});
