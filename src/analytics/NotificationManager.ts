import { NotificationService } from '#/features/notification/NotificationService';
import { OneSignalManager } from '#/features/notification/OneSignalManager';
import { openAppSettings } from '#/platform/device/openAppSettings';
import { DeviceUtils } from '#/storage/DeviceUtils';
import { logger } from '#/utils/logger';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { withDeadline } from '#/utils/withDeadline';
import { MoengageManager } from './MoengageManager';

const push = () => OneSignalManager.getInstance();
const device = async () => [await push().getOneSignalUserId(), await DeviceUtils.getDeviceId()] as const;

/** Since its 13th version, Android shows no push unless the app has asked. */
async function askAndroid(): Promise<void> {
  const { hasPrompted, notificationsEnabled } = await push().getPermissionSubscriptionState();
  if (hasPrompted || notificationsEnabled) return;
  const { granted } = await push().promptForPushNotificationPermission();
  await MoengageManager.instance.updateNotificationStatus(granted);
}

/** No sign-in or sign-out is held up for longer; the call itself runs on. */
const longestWait = 3000;

async function register(): Promise<void> {
  await push().followShopper();
  const { notificationsEnabled } = await manager.getPermissionSubscriptionState();
  if (PlatformUtils.isAndroid()) await manager.updateNotificationId(notificationsEnabled);
  else if (notificationsEnabled) await manager.addNotificationIdToServer();
}

const manager = {
  getPermissionSubscriptionState: () => push().getPermissionSubscriptionState(),
  async promptForPushNotification(): Promise<void> {
    if (PlatformUtils.isIOS()) return void (await push().promptForPushNotificationPermission());
    // The shop opens behind the question.
    askAndroid().catch((error: unknown) => logger.warn('Not asked for pushes', error));
    manager.registerForPush();
  },
  registerForPush: (): void => MoengageManager.instance.registerForPush(),
  addNotificationIdToServer: async () => NotificationService.addNotifyDevice(...(await device())),
  removeNotificationIdFromServer: async (): Promise<void> =>
    NotificationService.removeNotifyDevice(...(await device())),
  async updateNotificationId(isAllowed: boolean): Promise<void> {
    // The backend is told whatever becomes of the marketing service.
    await Promise.all([
      MoengageManager.instance.updateNotificationStatus(isAllowed),
      push().updateNotificationId(isAllowed),
    ]);
  },
  /** For a customer who has just signed in. It never fails. */
  registerDevice: (): Promise<void> =>
    withDeadline(register(), longestWait).catch((error: unknown) =>
      logger.warn('This phone was not registered for pushes', error),
    ),
  /** Await it before a sign-out, or the phone's next holder gets the customer's pushes. It never fails. */
  unregisterDevice: (): Promise<void> =>
    withDeadline(manager.removeNotificationIdFromServer(), longestWait).catch((error: unknown) =>
      logger.warn('This phone stays registered for pushes', error),
    ),
  notificationUnReadCount: () => MoengageManager.instance.notificationUnReadCount(),
  openSettings: openAppSettings,
};

let isStarted = false;

/** What screens ask of push notifications. */
export const NotificationManager = {
  getInstance() {
    if (!isStarted) {
      isStarted = true;
      MoengageManager.getInstance();
      // The first call starts the push service, which then learns of this installation.
      push()
        .getOneSignalUserId()
        .catch((error: unknown) => logger.warn('The push service did not start', error));
    }
    return manager;
  },
};
