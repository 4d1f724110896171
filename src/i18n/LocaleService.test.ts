import { ConfigHelper } from '#/config/ConfigHelper';
import { restartApp } from '#/platform/device/restartApp';
import { forceDirection, layoutDirection } from '#/platform/look/direction';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';
import { Locale } from './Locale';
import { LocaleService } from './LocaleService';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('#/platform/look/direction');
jest.mock('#/platform/device/restartApp');

const stored = () => LocalStorage.get(LocalStorageKeys.LOCALE);
const isMultiple = jest.spyOn(ConfigHelper, 'hasMultipleLocales');
jest.spyOn(ConfigHelper, 'getDefaultLocale').mockReturnValue({ country: 'ae', language: 'ar' });

beforeEach(async () => {
  jest.mocked(layoutDirection).mockReturnValue('ltr');
  await LocalStorage.remove(LocalStorageKeys.LOCALE);
});

test('the first start stores a locale only where there is nothing to choose', async () => {
  isMultiple.mockReturnValue(true);
  expect(await LocaleService.getLocale()).toEqual({ country: 'ae', language: 'ar' });
  expect(await stored()).toBeUndefined();
  isMultiple.mockReturnValue(false);
  await LocaleService.getLocale();
  expect(await stored()).toEqual({ country: 'ae', language: 'ar' });
});

test('the layout follows the language with one restart, also on a phone that does not obey', async () => {
  await LocaleService.setLocale({ country: 'ae', language: 'ar' });
  expect(await LocaleService.forceRTL()).toBe(true);
  expect(forceDirection).toHaveBeenLastCalledWith('rtl');
  expect(await LocaleService.forceRTL()).toBe(false);
  expect(restartApp).toHaveBeenCalledTimes(1);

  jest.mocked(layoutDirection).mockReturnValue('rtl');
  expect(await LocaleService.forceRTL()).toBe(false);
  await LocaleService.setLanguage('en');
  expect(await LocaleService.forceRTL()).toBe(true);
  expect(forceDirection).toHaveBeenLastCalledWith('ltr');

  await LocalStorage.set(LocalStorageKeys.LOCALE, { country: 'kw' });
  expect(await LocaleService.forceRTL()).toBe(false);
  expect(restartApp).toHaveBeenCalledTimes(2);
});

test('the facts of the country are kept until the locale changes', async () => {
  await LocaleService.setLocale({ country: 'ae', language: 'en' });
  const early = LocaleService.getLocaleHelper();
  await LocaleService.setCountry('qa');
  expect(LocaleService.getKnownLocale().isdCode).toBe('+974'); // screens wait for no reader
  await early;
  expect((await LocaleService.getLocaleHelper()).isdCode).toBe('+974');
  expect(await LocaleService.getLocaleHelper()).toBe(await LocaleService.getLocaleHelper());
});

test('facts of a locale', () => {
  expect(new Locale('en', 'qa', 'gcc')).toMatchObject({
    currencyCode: 'QAR',
    countryCode: 'QA',
    line2AddressLength: 5,
    phoneNumberLength: 8,
    hasMultipleLocales: true,
    loyaltyProgram: 'velora',
  });
  expect(new Locale('en', 'in', 'in')).toMatchObject({
    isRegionGCC: false,
    hasMultilingualSupport: false,
    loyaltyProgram: 'torvaneRewards',
  });
  expect(new Locale('en', 'in', 'in').getCurrencySymbol()).toBe('₹');
  expect(new Locale()).toMatchObject({ currencyCode: '', phoneNumberLength: 10, isRegionGCC: true });
  jest.spyOn(ConfigHelper, 'getLocalisedCurrencyCode').mockReturnValue('ريال');
  expect(new Locale('ar', 'sa', 'gcc').getCurrencySymbol()).toBe('ريال');
});
