import type { AreaScreens } from '../AreaScreens';
import { NotificationCentreScreen } from './NotificationCentreScreen';
import { NotificationsSettingScreen } from './NotificationsSettingScreen';

export const notificationsScreens: AreaScreens = {
  NotificationCentreScreen: () => NotificationCentreScreen,
  NotificationsSettingScreen: () => NotificationsSettingScreen,
};
