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

const { splash, AppConfigErrorScreen } = RouteNames;
const isInFront = (name: string) => name === NavigationService.getCurrentScreen();

/** A phone may cut off an app that is left while it starts: its server is there again when the shopper is. */
async function repeatFailedStart(): Promise<void> {
  await ConfigHelper.whenLoaded();
  if (isInFront(AppConfigErrorScreen)) NavigationService.navigationToScreen(splash);
}

async function followSiblings(): Promise<void> {
  if (!isInFront(splash) && !isInFront(AppConfigErrorScreen)) await BootUpSystemService.checkStatus();
  else if (AppStateService.appState !== 'background') return;
  // A start goes by what it found: beside it only a new one can take the change over.
  else if (await StorageService.checkAppRefresh()) restartApp();
  else repeatFailedStart();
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
