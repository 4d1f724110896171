import { askForPushPermission } from '#/platform/device/pushPermission';
import { PlatformUtils } from '#/utils/PlatformUtils';

let instance: NotificationManager | undefined;

/** What screens ask of push notifications. */
export class NotificationManager {
  static getInstance(): NotificationManager {
    instance ??= new NotificationManager();
    return instance;
  }

  /** Android registers without a question. */
  async promptForPushNotification(): Promise<void> {
    if (PlatformUtils.isIOS()) await askForPushPermission();
  }
}
