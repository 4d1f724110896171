import { ObjectMapper } from '#/utils/ObjectMapper';
import { modelSelector } from '../modelSelector';
import { Notifications } from './models/Notifications';
import type { NotificationState } from './NotificationState';

interface WithNotification {
  readonly notification: NotificationState;
}

/** Reads the `notification` slice. Screens take the models through `useModel`. */
export const NotificationSelector = {
  /** Null while the inbox is not known, which is not the same as empty. */
  getNotificationsState: modelSelector(
    ({ notification }: WithNotification) => notification.notifications,
    (records) => records && ObjectMapper.deserializeArray(Notifications, records),
  ),
  getNotificationLoadingState: ({ notification }: WithNotification) => notification.loaders.notifications,
  getNotificationErrorState: ({ notification }: WithNotification) => notification.error.notifications,
  /** Null while the count is not known. */
  getNotificationCountState: ({ notification }: WithNotification) => notification.unReadCount,
  getNotificationEnableLoadingState: ({ notification }: WithNotification) => notification.loaders.isEnable,
  getNotificationEnable: ({ notification }: WithNotification) => notification.isEnable,
};
