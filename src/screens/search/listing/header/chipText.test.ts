import { chipText } from './chipText';

test.each([
  ['color.en', 'Tomato', 'Tomato'],
  ['price', '100 to 250', 'Price range: 100 - 250'],
  ['percentageDiscount', 'percentageDiscount >= 30', '30% and above'],
  ['percentageDiscount', 'percentageDiscount < 10', 'Less than 10%'],
  ['percentageDiscount', 'percentageDiscount:10 to 30', undefined],
  ['sizeRank', '<=5', undefined],
])('the chip of %s "%s" reads %s', (key, value, text) => {
  expect(chipText({ key, value })).toBe(text);
});
