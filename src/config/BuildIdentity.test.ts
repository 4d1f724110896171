import { deviceInfo } from '#/platform/device/deviceInfo';
import { buildSettings } from '#/platform/settings/buildSettings';
import { ConfigHelper } from './ConfigHelper';
import { COUNTRIES } from './countryFacts';

jest.mock('#/platform/settings/buildSettings', () => ({ buildSettings: {} }));
jest.mock('#/platform/device/deviceInfo', () => ({ deviceInfo: {} }));
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

const withOman = { isOmanSupported: true };
const withoutOman = { isOmanSupported: { ios: false, android: true } };

test.each([
  ['gcc', 'orvella', undefined, 'ae sa', 'ae bh kw sa'],
  ['gcc', 'dastrel', undefined, 'ae sa bh kw qa', 'ae bh kw om qa sa'],
  ['gcc', 'vorn', withoutOman, 'ae sa bh kw qa eg', 'ae bh eg kw qa sa'],
  ['qa', 'vorn', withOman, 'ae sa bh kw qa eg om', 'ae bh eg kw om qa sa'],
  ['gcc', 'karvel', withoutOman, 'ae sa bh kw qa eg om', 'ae bh eg kw om qa sa'],
  ['qa', 'orvella', undefined, 'ae sa qa', 'ae bh kw qa sa'],
  ['bh', 'elphin', undefined, 'bh', 'bh'],
  ['bh', 'dastrel', undefined, 'bh', 'bh'],
  ['gcc', 'gaddro', undefined, 'ae sa bh kw', ''],
  ['in', 'orvella', undefined, 'in', 'ae bh eg in kw om qa sa'],
])('region %s, %s: countries offered and served', (REGION, CONCEPT, version, offered, served) => {
  Object.assign(buildSettings, { REGION, CONCEPT });
  ConfigHelper.versionConfigData = version;
  const accepted = Object.keys(COUNTRIES).filter((code) =>
    ConfigHelper.isConceptSupportedCountry(code.toUpperCase()),
  );
  expect(ConfigHelper.getSupportedCountries().map(({ code }) => code)).toEqual(offered.split(' '));
  expect(accepted.sort().join(' ')).toBe(served);
  expect(ConfigHelper.isConceptSupportedCountry('')).toBe(false);
});

test.each([
  ['in', 'ar_AE', { country: 'in', language: 'en' }],
  ['bh', 'ar-BH', { country: 'bh', language: 'ar' }],
  ['qa', 'fr_FR', { country: 'qa', language: 'en' }],
  ['gcc', '', { country: 'ae', language: 'en' }],
])('region %s on a phone set to "%s"', (REGION, locale, expected) => {
  Object.assign(buildSettings, { REGION });
  Object.assign(deviceInfo, { deviceLocale: () => locale });
  expect(ConfigHelper.getDefaultLocale()).toEqual(expected);
});
