import type { Locale } from '#/i18n/Locale';
import { nationalNumber } from './nationalNumber';

test.each([
  ['+971 501234567', '+971', 9, '501234567'],
  ['971501234567', '+971', 9, '501234567'],
  ['509712345', '+971', 9, '509712345'],
  ['9123456789', '+91', 10, '9123456789'],
  ['+919123456789', '+91', 10, '9123456789'],
  ['+65 91234567', '+91', 10, '+65 91234567'],
  ['', '+971', 9, ''],
])('the stored number "%s" under %s', (stored, isdCode, phoneNumberLength, shown) => {
  expect(nationalNumber(stored, { isdCode, phoneNumberLength } as Locale)).toBe(shown);
});
