import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { NotificationManager } from '#/analytics/NotificationManager';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { NotificationSelector } from '#/features/notification/NotificationSelector';
import { NotificationsActions } from '#/features/notification/NotificationsActions';
import { OneSignalManager } from '#/features/notification/OneSignalManager';
import { PushOwner } from '#/features/notification/PushOwner';
import type { Outcome } from '#/features/Outcome';
import { watchAppState } from '#/platform/device/appState';
import { logger } from '#/utils/logger';
import { PlatformUtils } from '#/utils/PlatformUtils';

/** The next reading of the status tells the backend again. */
const notTold = (error: unknown) =>
  logger.warn('The backend does not know whether pushes are allowed', error);

const tellBackend = ({ status }: Outcome) =>
  void OneSignalManager.getInstance().updateNotificationId(status).catch(notTold);

const readStatus = () => NotificationsActions.getNotificationsEnableStatus({ onCallback: tellBackend });

/** Whether pushes are allowed, which the phone's own settings can change too, and the way to change it. */
export function usePushSwitch() {
  const dispatch = useDispatch();
  const isOn = useSelector(NotificationSelector.getNotificationEnable);
  const isLoading = useSelector(NotificationSelector.getNotificationEnableLoadingState);

  useEffect(() => {
    dispatch(readStatus());
    return watchAppState(() => dispatch(readStatus()));
  }, [dispatch]);

  const { run: toggle } = useSingleRun(async () => {
    const notifications = NotificationManager.getInstance();
    const { hasPrompted } = await notifications.getPermissionSubscriptionState();
    // An iPhone's settings cannot undo what the app has switched off.
    if (PlatformUtils.isAndroid() || (await PushOwner.isSilenced())) {
      await OneSignalManager.getInstance().setSubscription(!isOn);
      // The phone has asked by now, where it has to, and the shopper may have said no.
      const { notificationsEnabled } = await notifications.getPermissionSubscriptionState();
      notifications.updateNotificationId(notificationsEnabled).catch(notTold);
      dispatch(NotificationsActions.getNotificationsEnableStatus({}));
      return;
    }
    await (hasPrompted ? notifications.openSettings() : notifications.promptForPushNotification());
    dispatch(readStatus());
  });

  return { isOn, isLoading, toggle };
}
