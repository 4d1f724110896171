import { Price } from './Price';

test.each([
  ['AED 1,299.00', 'AED 1,299', 'AED'],
  ['AED 10.00 - 20.00', 'AED 10 - 20.00', 'AED'],
  ['KWD 1.000', 'KWD 1.000', 'KWD'],
  ['12.50', '12.50', '12.50'],
  ['', '', ''],
])('the text %s', (stored, text, symbol) => {
  const price = new Price('AED', stored, '', 0);
  expect([price.formattedValue, price.currencySymbol]).toEqual([text, symbol]);
});
