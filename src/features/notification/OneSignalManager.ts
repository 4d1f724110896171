import { StorageService } from '#/api/StorageService';
import { sdks } from '#/platform/vendors/sdks';
import { DeviceUtils } from '#/storage/DeviceUtils';
import { NotificationService } from './NotificationService';
import { PushOwner } from './PushOwner';

const allowed = 2;

const manager = {
  async getPermissionSubscriptionState() {
    const state = await sdks.push.permissionState();
    return { hasPrompted: state?.hasPrompted === true, notificationsEnabled: state?.status === allowed };
  },
  /** Read at each use: the service gives it out some time after the first start. */
  getOneSignalUserId: async (): Promise<string> => sdks.push.userId(),
  /** Android keeps serial numbers to itself, and a phone must be removed by the id it was added with. */
  getDeviceSerialNumber: (): Promise<string> => DeviceUtils.getDeviceId(),
  promptForPushNotificationPermission: async () => ({ granted: await sdks.push.prompt() }),
  async setSubscription(isOn: boolean): Promise<void> {
    await sdks.push.setSubscription(isOn);
    if (isOn) await PushOwner.overrule();
  },
  /** Keeps a customer's pushes from whoever has the phone after them. */
  followShopper: (): Promise<void> =>
    PushOwner.followShopper(
      async () => (await manager.getPermissionSubscriptionState()).notificationsEnabled,
    ),

  /** Adds this phone to the signed-in customer's, or removes it. A guest has none. */
  async updateNotificationId(isAllowed: boolean): Promise<void> {
    if (!(await StorageService.isLoggedInUser())) return;
    const tell = isAllowed ? NotificationService.addNotifyDevice : NotificationService.removeNotifyDevice;
    await tell(await manager.getOneSignalUserId(), await manager.getDeviceSerialNumber());
  },
};

/** The push service: the permission, and this installation's id. */
export const OneSignalManager = { getInstance: () => manager };
