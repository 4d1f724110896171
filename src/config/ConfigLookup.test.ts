import { ConfigHelper } from './ConfigHelper';

jest.mock('#/platform/settings/buildSettings', () => ({ buildSettings: { CONCEPT: 'orvella' } }));
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

beforeEach(() => ConfigHelper.setLanguage('ar'));

const bothLanguages = { en: 'Dirham', ar: 'درهم' };

test.each([
  ['a plain text', 'AED', 'AED'],
  ['a text by language', bothLanguages, 'درهم'],
  ['a text that is empty in this language', { en: 'Dirham', ar: '' }, ''],
  ['a switch that is off in this language', { en: true, ar: false }, ''],
  ['a text by brand and language', { orvella: bothLanguages, nimbra: 'other' }, 'درهم'],
  ['false', false, ''],
  ['0', 0, ''],
  ['nothing', undefined, ''],
  ['an empty list', [], []],
  ['a record by phone, which only some accessors resolve', { ios: 1, android: 2 }, { ios: 1, android: 2 }],
])('%s', (_name, value, expected) => {
  expect(ConfigHelper.getValueForKey({ value }, 'value')).toEqual(expected);
});

test('a value by phone', () => {
  expect(ConfigHelper.getValueBasedOnPlatform({ ios: 'apple', android: 'google' })).toBe('apple');
  expect(ConfigHelper.getValueBasedOnPlatform('both')).toBe('both');
});

test.each([
  ['a known code', 'voucher.used', 'مستخدم'],
  ['a code with an empty text', 'voucher.empty', 'voucher.empty'],
  ['an unknown code', 'voucher.lost', 'voucher.lost'],
  ['a code that every object has', 'constructor', 'constructor'],
])('the message for %s', (_name, code, message) => {
  const apiErrorMessages = {
    'voucher.used': { en: 'Used', ar: 'مستخدم' },
    'voucher.empty': { en: 'Empty', ar: '' },
  };
  ConfigHelper.config = { apiErrorMessages };
  expect(ConfigHelper.getApiErrorMessagesByError(code)).toBe(message);
  expect(ConfigHelper.getPaymentErrorMessages(code)).toEqual({ title: '', description: message });
});

test('settings of the wrong kind read as absent', () => {
  const wrong = {
    allowedSlots: 'home',
    supportedPaymentModes: 5,
    homeMessages: {},
    theme: [],
    algolia: null,
  };
  ConfigHelper.config = wrong as object;
  expect(ConfigHelper.getHomePageSlotsOrder()).toEqual([]);
  expect(ConfigHelper.getSupportedPaymentModes()).toEqual([]);
  expect(ConfigHelper.getHomeUSPMessages()).toEqual([]);
  expect(ConfigHelper.getAlgoliaConfig().appId).toBe('');
});
