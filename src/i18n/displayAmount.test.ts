import { ConfigHelper } from '#/config/ConfigHelper';
import { startShop } from '#/testing/startShop';
import { displayAmount } from './displayAmount';

test.each([
  ['ae', 'en', ['12', '12.50', '0.59', '2,299', '1,200.50', '10-20']],
  ['kw', 'en', ['12.000', '12.500', '0.585', '2,299.000', '1,200.500', '10-20']],
  ['kw', 'ar', ['12.000', '12.500', '0.585', '2,299.000', '1,200.500', '10-20']],
] as const)(
  'in %s (%s) an amount has its thousands and the decimals of the coins there',
  async (country, language, written) => {
    await startShop({ country, language, isCustomer: false });
    const currency = ConfigHelper.getLocalisedCurrencyCode();
    expect(
      [12, '12.5', 0.5851, '2299', '1,200.50', '10-20'].map((amount) => displayAmount(currency, amount)),
    ).toEqual(written);
    expect(displayAmount('$', 12.5)).toBe('12.50');
  },
);
