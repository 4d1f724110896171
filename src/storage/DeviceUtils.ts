import { deviceInfo, uniqueDeviceId } from '#/platform/device/deviceInfo';
import { platformOS } from '#/platform/device/platformOS';
import { CodeBundleIds } from '#/utils/CodeBundleIds';
import { LocalStorage } from './LocalStorage';
import { LocalStorageKeys } from './LocalStorageKeys';

const codeBundleId = (): string => CodeBundleIds[platformOS()];

/** 1, 0 or -1. Missing pieces of b count as 0, but pieces that only b has make it the newer one. */
function versionCompare(a: string, b: string): number {
  const own = a.split('.');
  const other = b.split('.');
  for (const [index, piece] of own.entries()) {
    const left = Number.parseInt(piece, 10);
    const right = Number.parseInt(other[index] ?? '', 10) || 0;
    if (left !== right) return left > right ? 1 : -1;
  }
  return other.length > own.length ? -1 : 0;
}

/** Which device and which app this is. */
export const DeviceUtils = {
  getDeviceId: (): Promise<string> => uniqueDeviceId(),
  getAppVersionRaw: (): string => deviceInfo.appVersion,
  get appVersion(): string {
    return deviceInfo.buildNumber;
  },
  getAppVersion: (): string =>
    `App Version v${deviceInfo.appVersion} (${deviceInfo.buildNumber}) \n ${codeBundleId()}`,
  versionCompare,
  /** True as well when the same version was opened before; false at the very first start. */
  async isAppUpdated(): Promise<boolean> {
    const last = await LocalStorage.get(LocalStorageKeys.LAST_LAUNCH_APP_VERSION);
    return !!last && versionCompare(deviceInfo.appVersion, String(last)) >= 0;
  },
  codeBundleId,
  getPlatformIdentity: (): string => (platformOS() === 'android' ? 'rn-a' : 'rn-i'),
};
