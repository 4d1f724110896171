import { useStore } from 'react-redux';
import { NotificationManager } from '#/analytics/NotificationManager';
import { signOut } from '#/boot/signOut';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import type { UserSelector } from '#/features/user/UserSelector';
import { accountEvents } from '../accountEvents';

/** Signs the customer out and opens the shop for a guest, who learns nothing of them. */
export function useSignOut(onSignedOut: () => void) {
  const store = useStore<Parameters<typeof UserSelector.getToken>[0]>();
  return useSingleRun(async () => {
    await NotificationManager.getInstance().unregisterDevice();
    if (!(await signOut(store))) return;
    onSignedOut();
    for (const event of accountEvents.signedOut()) store.dispatch(event);
  });
}
