import { startShop } from '#/testing/startShop';
import { localisedPrice } from './localisedPrice';

jest.mock('#/platform/look/direction', () => ({
  ...jest.requireActual('#/platform/look/direction'),
  layoutDirection: () => 'rtl',
}));

test('in Arabic the shop’s own currency gets its Arabic name, and all else stays as written', async () => {
  await startShop({ country: 'sa', language: 'ar', isCustomer: false });
  expect(['SAR 1,000.50', 'SAR 10 ', 'USD 25', '25 ر.س', ''].map(localisedPrice)).toEqual([
    '1,000.50 ريال',
    '10 ريال',
    'USD 25',
    '25 ر.س',
    '',
  ]);
});
