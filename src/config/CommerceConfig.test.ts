import { platformOS } from '#/platform/device/platformOS';
import { buildSettings } from '#/platform/settings/buildSettings';
import { ConfigHelper } from './ConfigHelper';
import { prodConfig } from './prodConfig';

jest.mock('#/platform/device/platformOS', () => ({ platformOS: jest.fn(() => 'ios') }));
jest.mock('#/platform/settings/buildSettings', () => ({
  buildSettings: { CONCEPT: 'orvella', REGION: 'gcc' },
}));
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

test('instalments join the payment modes once and leave the built-in tables alone', () => {
  const tables = JSON.stringify(prodConfig.ae.orvella);
  ConfigHelper.config = prodConfig.ae.orvella ?? {};
  const { ios, android } = JSON.parse(tables).supportedPaymentModes;
  expect(ConfigHelper.getSupportedPaymentModes()).toEqual([...ios, 'EMI']);
  jest.mocked(platformOS).mockReturnValueOnce('android');
  expect(ConfigHelper.getSupportedPaymentModes()).toEqual([...android, 'EMI']);
  expect(JSON.stringify(prodConfig.ae.orvella)).toBe(tables);

  ConfigHelper.config = { ...ConfigHelper.config, isEmiFeatureEnabled: false };
  expect(ConfigHelper.getSupportedPaymentModes()).not.toContain('EMI');
});

test.each([
  ['ios', true],
  ['android', false],
] as const)('on %s, instalments are offered where an order can be paid by them: %p', (phone, isOffered) => {
  jest.mocked(platformOS).mockReturnValueOnce(phone);
  ConfigHelper.config = prodConfig.sa.orvella ?? {};
  expect(ConfigHelper.isTabbyInstallmentEnabled()).toBe(isOffered);
});

test.each([
  ['kw', ['Credit and Debit cards', 'Cash on Delivery', 'knet', 'Veloras']],
  ['ae', ['Apple Pay', 'PayPal', 'Credit and Debit cards', 'Cash on Delivery', 'Veloras', 'Gift cards']],
  ['eg', ['Gift cards']],
])('payment methods in %s', (country, methods) => {
  ConfigHelper.setCountryCode(country);
  expect(ConfigHelper.getSupportedPaymentMethods()).toEqual(methods);
});

test.each([
  ['gcc', 'by region'],
  ['bh', 'by region'],
  ['in', 'by pin code'],
])('an app for %s estimates delivery %s', (REGION, estimate) => {
  Object.assign(buildSettings, { REGION });
  ConfigHelper.config = { regionDeliveryEstimate: 'by region', pincodeDeliveryEstimate: 'by pin code' };
  expect(ConfigHelper.getDeliveryEstimate()).toBe(estimate);
});

test.each([
  [undefined, 0],
  [2000, 0],
  [2001, 2001],
])('an undo window of %p ms lasts %p', (saveUndoTimer, time) => {
  ConfigHelper.config = { saveUndoTimer };
  expect(ConfigHelper.getSaveUndoTimer()).toBe(time);
  expect(ConfigHelper.isEnableSaveUndo).toBe(time > 0);
});

test('the first digits of mobile numbers may be written as texts or as numbers', () => {
  ConfigHelper.config = { firstDigitOfPhoneNumber: [5, '7'] };
  expect(ConfigHelper.getFirstDigitOfPhoneNumber()).toEqual(['5', '7']);
});
