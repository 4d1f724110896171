import type { AppStateStatus } from 'react-native';
import { StorageService } from '#/api/StorageService';
import { ConfigHelper } from '#/config/ConfigHelper';
import { DeeplinkHandler } from '#/links/DeeplinkHandler';
import { waitingLink } from '#/links/waitingLink';
import { isShopOpen } from '#/navigation/isShopOpen';
import { NavigationService } from '#/navigation/NavigationService';
import { RouteNames } from '#/navigation/RouteNames';
import { isAppActive, watchAppState } from '#/platform/device/appState';
import { restartApp } from '#/platform/device/restartApp';
import { logger } from '#/utils/logger';
import { BootUpSystemService } from './BootUpSystemService';
import { fetchMissingBasket } from './fetchMissingBasket';

let unwatch: (() => void) | undefined;

const { splash, AppConfigErrorScreen, appMaintenanceScreen, AppUpgradeScreen } = RouteNames;
const isInFront = (...names: string[]) => names.includes(NavigationService.getCurrentScreen());

/** The dialog of a page for old versions lies over whatever opens until it is answered. */
const isAsking = () => isInFront(AppUpgradeScreen) && !('isAnswered' in NavigationService.getCurrentParams());

/** What has ended a start may be over when the shopper is back: maintenance, or a line that the phone has cut off. */
async function repeatEndedStart(): Promise<void> {
  await ConfigHelper.whenLoaded();
  if (isInFront(AppConfigErrorScreen, appMaintenanceScreen, AppUpgradeScreen) && !isAsking())
    NavigationService.navigationToScreen(splash);
}

async function followSiblings(): Promise<void> {
  if (isAsking()) return;
  if (!isInFront(splash, AppConfigErrorScreen, appMaintenanceScreen, AppUpgradeScreen))
    await BootUpSystemService.checkStatus();
  else if (AppStateService.appState !== 'background') return;
  // A start goes by what it found: beside it only a new one can take the change over.
  else if (await StorageService.checkAppRefresh()) restartApp();
  else repeatEndedStart();
}

/** Runs the check for changes of sibling apps whenever the app comes back to the foreground. */
export const AppStateService = {
  appState: 'inactive' as AppStateStatus,

  subscribe(): void {
    let latest: AppStateStatus;
    unwatch?.();
    // Android may make the app's window anew while it is away, and tells of the return before anybody listens.
    if (isAppActive()) waitingLink.release();
    unwatch = watchAppState(async (next) => {
      latest = next;
      if (next === 'background') waitingLink.hold();
      if (AppStateService.appState !== 'active' && next === 'active')
        try {
          await followSiblings();
        } catch (error) {
          logger.error('The check on return to the app failed', error);
        }
      // The shopper may have left again during the check.
      if (latest !== next) return;
      AppStateService.appState = next;
      if (next !== 'active') return;
      waitingLink.release();
      if (!isShopOpen()) return;
      DeeplinkHandler.getInstance().handleDeeplinkIfAny();
      fetchMissingBasket().catch(logger.warn);
    });
  },
  unsubscribe(): void {
    unwatch?.();
    unwatch = undefined;
  },
};
