import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import { UserRepository } from '#/api/UserRepository';
import { ConfigHelper } from '#/config/ConfigHelper';
import { LocaleService } from '#/i18n/LocaleService';
import { ShopperTurns } from '../ShopperTurns';
import { PushOwner } from './PushOwner';

const turns = new ShopperTurns();

const deviceCall =
  (name: 'addNotificationDevice' | 'removeNotificationDevice') =>
  async (notifDeviceId: string, deviceId: string): Promise<void> => {
    if (!notifDeviceId) return; // no push service, or it does not know this phone yet
    await turns.run(async () => {
      const userId = await HybrisAuthenticationService.getUserId();
      // They may have left by the time of the answer.
      if (name === 'addNotificationDevice') await PushOwner.adding(userId);
      await UserRepository[name]({
        pathParams: {
          siteId: ConfigHelper.getSiteId(),
          userId,
          language: await LocaleService.getLanguage(),
        },
        data: { appId: ConfigHelper.getAppId(), notifDeviceId, deviceId },
      });
      if (name === 'removeNotificationDevice') await PushOwner.removed(userId);
    });
  };

/** The backend's list of the phones that get a customer's pushes. */
export const NotificationService = {
  addNotifyDevice: deviceCall('addNotificationDevice'),
  removeNotifyDevice: deviceCall('removeNotificationDevice'),
};
