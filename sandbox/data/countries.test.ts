import { prodConfig } from '../../src/config/prodConfig';
import { countries } from './countries';

test.each(Object.entries(countries))(
  'in %s Arabic texts call the money as the shop does',
  (country, known) => {
    const [{ currencyISO }] = Object.values(prodConfig[country as keyof typeof prodConfig]);
    expect(typeof currencyISO === 'object' ? currencyISO.ar : currencyISO).toBe(known.currency.symbol.ar);
  },
);
