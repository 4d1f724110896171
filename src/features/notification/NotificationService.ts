import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import { UserRepository } from '#/api/UserRepository';
import { ConfigHelper } from '#/config/ConfigHelper';
import { LocaleService } from '#/i18n/LocaleService';

const deviceCall =
  (name: 'addNotificationDevice' | 'removeNotificationDevice') =>
  async (notifDeviceId: string, deviceId: string): Promise<void> => {
    if (!notifDeviceId) return; // no push service, or it does not know this phone yet
    await UserRepository[name]({
      pathParams: {
        siteId: ConfigHelper.getSiteId(),
        userId: await HybrisAuthenticationService.getUserId(),
        language: await LocaleService.getLanguage(),
      },
      data: { appId: ConfigHelper.getAppId(), notifDeviceId, deviceId },
    });
  };

/** The backend's list of the phones that get a customer's pushes. */
export const NotificationService = {
  addNotifyDevice: deviceCall('addNotificationDevice'),
  removeNotifyDevice: deviceCall('removeNotificationDevice'),
};
