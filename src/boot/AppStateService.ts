import type { AppStateStatus } from 'react-native';
import { watchAppState } from '#/platform/appState';
import { logger } from '#/utils/logger';
import { BootUpSystemService } from './BootUpSystemService';

let unwatch: (() => void) | undefined;

/** Runs the check for changes of sibling apps whenever the app comes back to the foreground. */
export const AppStateService = {
  appState: 'inactive' as AppStateStatus,

  subscribe(): void {
    unwatch?.();
    unwatch = watchAppState(async (next) => {
      if (AppStateService.appState !== 'active' && next === 'active')
        try {
          await BootUpSystemService.checkStatus();
        } catch (error) {
          logger.error('The check on return to the app failed', error);
        }
      AppStateService.appState = next;
    });
  },
  unsubscribe(): void {
    unwatch?.();
    unwatch = undefined;
  },
};
