import { DeviceUtils } from './DeviceUtils';
import { LocalStorage } from './LocalStorage';
import { LocalStorageKeys } from './LocalStorageKeys';

jest.mock('#/platform/device/deviceInfo', () => ({ deviceInfo: { appVersion: '5.12.0' } }));

test.each([
  ['1.2.3', '1.2.3', 0],
  ['1.10', '1.9', 1],
  ['2', '10', -1],
  ['1.3', '1.2.9', 1],
  ['1.2', '1.2.0', -1],
  ['1.2.0', '1.2', 0],
  ['1.x', '1.0', -1],
  ['1.0', '1.x', 0],
  ['1.2b', '1.2', 0],
])('version %s against %s', (a, b, result) => {
  expect(DeviceUtils.versionCompare(a, b)).toBe(result);
});

test.each([
  [undefined, false],
  ['5.12.0', true],
  ['5.9.1', true],
  ['5.13.0', false],
  [5.9, true],
])('after a last start with %s, updated is %s', async (last, isUpdated) => {
  await LocalStorage.set(LocalStorageKeys.LAST_LAUNCH_APP_VERSION, last);
  expect(await DeviceUtils.isAppUpdated()).toBe(isUpdated);
});
