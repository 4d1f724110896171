import { StorageService } from '#/api/StorageService';
import { ConfigHelper } from '#/config/ConfigHelper';
import { DeviceUtils } from '#/storage/DeviceUtils';
import { FirstRunKeys } from '#/storage/FirstRunKeys';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';
import { ThemeService } from '#/theme/ThemeService';
import { PlatformUtils } from '#/utils/PlatformUtils';
import type { FirstRunFacts } from './firstRun';

const isSet = async (key: string): Promise<boolean> => !!(await LocalStorage.get(key));

function fixedDepartment(): string | undefined {
  const themeName = ThemeService.getCurrentThemeName;
  const entry = ThemeService.getComponentLayout({ name: 'isDefaultNavigation', themeName });
  return entry?.isEnabled ? ConfigHelper.getFallbackDepartment() : undefined;
}

/** A choice without a time has always run out. */
async function isDepartmentExpired(): Promise<boolean> {
  if (!ConfigHelper.isStickyDepartmentEnabled()) return false;
  const chosenAt = Number(await LocalStorage.get(LocalStorageKeys.deptSelectedTimeStamp)) || 0;
  return Date.now() >= Math.max(chosenAt, 0) + ConfigHelper.getStickyDepartmentTimestamp();
}

/** Asks the phone and the storefront's settings, as they are now. */
export async function readFirstRunFacts(): Promise<FirstRunFacts> {
  return {
    isIOS: PlatformUtils.isIOS(),
    hasTheme: ConfigHelper.isThemeSupport,
    fixedDepartment: fixedDepartment(),
    hasChosenCountry: await isSet(FirstRunKeys.countryChosen),
    hasAnsweredPushPrompt: await isSet(FirstRunKeys.pushPromptAnswered),
    hasSeenWalkthrough: await isSet(LocalStorageKeys.USPWalkThroughScreen),
    hasSeenNewFeatures: await StorageService.isFeatureOnBoardingShowed(),
    isUpdated: await DeviceUtils.isAppUpdated(),
    hasDepartment: await isSet(LocalStorageKeys.defaultDepartment),
    isDepartmentExpired: await isDepartmentExpired(),
  };
}
