import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import { UserRepository } from '#/api/UserRepository';
import { ConfigHelper } from '#/config/ConfigHelper';
import { LocaleService } from '#/i18n/LocaleService';
import { PushOwner } from './PushOwner';

const deviceCall =
  (name: 'addNotificationDevice' | 'removeNotificationDevice', onDone: (userId: string) => Promise<void>) =>
  async (notifDeviceId: string, deviceId: string): Promise<void> => {
    if (!notifDeviceId) return; // no push service, or it does not know this phone yet
    const userId = await HybrisAuthenticationService.getUserId();
    await UserRepository[name]({
      pathParams: {
        siteId: ConfigHelper.getSiteId(),
        userId,
        language: await LocaleService.getLanguage(),
      },
      data: { appId: ConfigHelper.getAppId(), notifDeviceId, deviceId },
    });
    await onDone(userId);
  };

/** The backend's list of the phones that get a customer's pushes. */
export const NotificationService = {
  addNotifyDevice: deviceCall('addNotificationDevice', PushOwner.added),
  removeNotifyDevice: deviceCall('removeNotificationDevice', PushOwner.removed),
};
