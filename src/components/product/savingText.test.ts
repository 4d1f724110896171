/*
 * Checks that the percentage is rounded down, and that -1 drops either the percentage or the whole
 * text.
 */
import { savingText } from './savingText';

test.each([
  [30, 12.9, 'Save AED 30 (12%)'],
  [30, -1, 'Save AED 30'],
  [-1, 20, ''],
])('a saving of %d and %d%% reads "%s"', (savedAmount, percentageDiscount, text) => {
  expect(savingText('AED', { savedAmount, percentageDiscount })).toBe(text);
});
