import { useDispatch } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { NotificationManager } from '#/analytics/NotificationManager';
import { BootUpSystemService } from '#/boot/BootUpSystemService';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { ask } from '#/features/ask';
import { UserActions } from '#/features/user/UserActions';
import { I18nService } from '#/i18n/I18nService';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';
import { FunctionUtils } from '#/utils/FunctionUtils';
import { accountEvents } from '../accountEvents';

/** Signs the customer out and opens the shop for a guest, who learns nothing of them. */
export function useSignOut(onSignedOut: () => void) {
  const dispatch = useDispatch();
  return useSingleRun(async () => {
    await LocalStorage.remove(LocalStorageKeys.RECENT_SEARCHES).catch(FunctionUtils.noop);
    await NotificationManager.getInstance().unregisterDevice();
    const outcome = await ask(dispatch, (callback) => UserActions.logoutUser({ callback }));
    if (!outcome?.status) return;
    onSignedOut();
    AlertHelper.success({ message: I18nService.t('myAccount:signOutWithCountrySwitch') });
    for (const event of accountEvents.signedOut()) dispatch(event);
    await BootUpSystemService.onAuthCallback();
  });
}
