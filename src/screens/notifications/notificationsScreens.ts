/*
 * Maps each screen name of this area to a function that returns its component; satisfies checks
 * the table without widening its keys.
 */
import type { AreaScreens } from '../AreaScreens';
import { NotificationCentreScreen } from './NotificationCentreScreen';
import { NotificationsSettingScreen } from './NotificationsSettingScreen';

export const notificationsScreens = {
  NotificationCentreScreen: () => NotificationCentreScreen,
  NotificationsSettingScreen: () => NotificationsSettingScreen,
} satisfies AreaScreens;
