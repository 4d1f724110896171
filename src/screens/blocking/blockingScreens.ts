/*
 * Lists the screens that take the shop's place, each under its name as a function that returns the
 * component. `satisfies` checks the list against `AreaScreens` but keeps its exact keys for the
 * type.
 */
import type { AreaScreens } from '../AreaScreens';
import { AppConfigErrorScreen } from './AppConfigErrorScreen';
import { AppMaintenanceScreen } from './AppMaintenanceScreen';
import { AppUpgradeScreen } from './AppUpgradeScreen';
import { BlankScreen } from './BlankScreen';
import { DecommissionScreen } from './DecommissionScreen';

export const blockingScreens = {
  AppConfigErrorScreen: () => AppConfigErrorScreen,
  AppMaintenanceScreen: () => AppMaintenanceScreen,
  AppUpgradeScreen: () => AppUpgradeScreen,
  BlankScreen: () => BlankScreen,
  DecommissionScreen: () => DecommissionScreen,
} satisfies AreaScreens;
