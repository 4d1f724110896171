import { EmiData } from '#/models/EmiData';
import { Price } from '#/models/Price';
import { TabbyEmiDetails } from '#/models/TabbyEmiDetails';
import { instalmentLineOf } from './instalmentLineOf';

const productAt = (formattedValue: string) => ({
  emiData: new EmiData({
    eligible: true,
    priceData: new Price('AED', formattedValue, 'BUY', 1299),
  }),
  tabbyEmiData: new TabbyEmiDetails({
    eligible: true,
    priceData: new Price('AED', 'AED 33.50', 'BUY', 33.5),
  }),
});

test.each([
  ['AED 1,299', true, false, '1299'],
  ['Rs. 1,299.50', true, false, '1299.50'],
  ['AED 1,299', true, true, '34'],
  ['AED 1,299', false, true, '34'],
  ['AED 1,299', false, false, undefined],
])('%s, banks %s, pay later %s: %s', (price, hasBankPlans, hasPayLater, amount) => {
  expect(instalmentLineOf(productAt(price), { hasBankPlans, hasPayLater })?.amount).toBe(amount);
});
