import { EmiData } from '#/models/EmiData';
import { Price } from '#/models/Price';
import { TabbyEmiDetails } from '#/models/TabbyEmiDetails';
import { instalmentLineOf } from './instalmentLineOf';

const productAt = (formattedValue: string, installmentsCount = 0) => ({
  price: new Price('AED', '', 'BUY', 240),
  emiData: new EmiData({
    eligible: true,
    priceData: new Price('AED', formattedValue, 'BUY', 1299),
  }),
  tabbyEmiData: new TabbyEmiDetails({
    eligible: true,
    installmentsCount,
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

test('paying later splits the price on show, whatever was offered for another', () => {
  const shop = { hasBankPlans: false, hasPayLater: true };
  expect(instalmentLineOf(productAt('', 4), shop)).toEqual({ isPayLater: true, amount: '60', count: 4 });
});
