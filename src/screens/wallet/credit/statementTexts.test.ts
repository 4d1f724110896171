import { DateFormats, DateUtil } from '#/i18n/DateUtil';
import { startShop } from '#/testing/startShop';
import { statementTexts } from './statementTexts';

jest.mock('#/platform/look/direction', () => ({
  ...jest.requireActual('#/platform/look/direction'),
  layoutDirection: () => 'rtl',
}));

test('Arabic dates keep their month after another screen has set the language of dates', async () => {
  await startShop({ language: 'ar', isCustomer: false });
  DateUtil.convertDateWithLocale('2024-01-01', DateFormats.DDMMMYYYY);
  expect(statementTexts.month('03-2024')).toBe('مارس 2024');
  expect(statementTexts.day('2024-03-02T12:00:00')).toBe('2 مارس، 2024');
});
