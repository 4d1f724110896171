import * as Updates from 'expo-updates';
import { watchAppState } from '../device/appState';
import { firstLink } from '../device/firstLink';

const hour = 60 * 60 * 1000;
const mostAttempts = 10;

/**
 * New code for the installed app: looked for each time the app comes back, taken over when it next goes to the
 * background, which a bank's message or a question about a permission brings about too: not while the shopper is
 * `isMidway`. After a rollback it tries again an hour later, ten times at most.
 */
function follow(isMidway: () => boolean): () => void {
  if (!Updates.isEnabled) return () => undefined;
  let isReady = false;
  let attempts = 0;
  let notBefore = 0;
  const look = async () => {
    if (isReady || attempts >= mostAttempts || Date.now() < notBefore) return;
    try {
      const { isAvailable, reason } = await Updates.checkForUpdateAsync();
      if (isAvailable) isReady = (await Updates.fetchUpdateAsync()).isNew;
      const isRolledBack = reason === Updates.UpdateCheckResultNotAvailableReason.UPDATE_PREVIOUSLY_FAILED;
      attempts = isRolledBack ? attempts + 1 : 0;
      if (isRolledBack) notBefore = Date.now() + hour;
    } catch {
      // A bad line says nothing about the code: the next return looks again.
    }
  };
  return watchAppState((state) => {
    if (state === 'active') look();
    else if (state === 'background' && isReady && !isMidway())
      firstLink
        .keep()
        .finally(() => Updates.reloadAsync())
        .catch(() => undefined);
  });
}

export const codeUpdate = { runningId: Updates.updateId ?? '', follow };
