import { buildSettings } from '../../settings/buildSettings';
import type { Push } from '../VendorSdks';

let isStarted = false;

function library() {
  const { OneSignal } = require('react-native-onesignal') as typeof import('react-native-onesignal');
  if (!isStarted) OneSignal.initialize(buildSettings.ONESIGNAL_APP_ID ?? '');
  isStarted = true;
  return OneSignal;
}

export const oneSignal: Push = {
  async permissionState() {
    const { Notifications, User } = library();
    const [mayAsk, isAllowed] = await Promise.all([
      Notifications.canRequestPermission(),
      // True when the phone allows pushes and the shopper has not opted out.
      User.pushSubscription.getOptedInAsync(),
    ]);
    return { hasPrompted: !mayAsk, status: isAllowed ? 2 : 1 };
  },
  userId: async () => (await library().User.pushSubscription.getIdAsync()) ?? '',
  prompt: () => library().Notifications.requestPermission(false),
  async setSubscription(isOn) {
    const { Notifications, User } = library();
    if (!isOn) User.pushSubscription.optOut();
    // Android shows no push without its own permission; refused for good, that is found in the settings.
    else if (await Notifications.requestPermission(true)) User.pushSubscription.optIn();
  },
};
