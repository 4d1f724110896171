import type { AppStateStatus } from 'react-native';
import { StorageService } from '#/api/StorageService';
import { DeeplinkHandler } from '#/links/DeeplinkHandler';
import { waitingLink } from '#/links/waitingLink';
import { isShopOpen } from '#/navigation/isShopOpen';
import { NavigationService } from '#/navigation/NavigationService';
import { RouteNames } from '#/navigation/RouteNames';
import { watchAppState } from '#/platform/device/appState';
import { restartApp } from '#/platform/device/restartApp';
import { logger } from '#/utils/logger';
import { BootUpSystemService } from './BootUpSystemService';
import { fetchMissingBasket } from './fetchMissingBasket';

let unwatch: (() => void) | undefined;

async function followSiblings(): Promise<void> {
  const { splash, AppConfigErrorScreen } = RouteNames;
  const isStarting = [splash, AppConfigErrorScreen].some(
    (name) => name === NavigationService.getCurrentScreen(),
  );
  if (!isStarting) await BootUpSystemService.checkStatus();
  // A start goes by what it found: beside it only a new one can take the change over.
  else if (AppStateService.appState === 'background' && (await StorageService.checkAppRefresh()))
    restartApp();
}

/** Runs the check for changes of sibling apps whenever the app comes back to the foreground. */
export const AppStateService = {
  appState: 'inactive' as AppStateStatus,

  subscribe(): void {
    let latest: AppStateStatus;
    unwatch?.();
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
