import type { AreaScreens } from '../AreaScreens';
import { AppConfigErrorScreen } from './AppConfigErrorScreen';
import { AppMaintenanceScreen } from './AppMaintenanceScreen';
import { AppUpgradeScreen } from './AppUpgradeScreen';
import { DecommissionScreen } from './DecommissionScreen';

export const blockingScreens: AreaScreens = {
  AppConfigErrorScreen: () => AppConfigErrorScreen,
  AppMaintenanceScreen: () => AppMaintenanceScreen,
  AppUpgradeScreen: () => AppUpgradeScreen,
  DecommissionScreen: () => DecommissionScreen,
};
