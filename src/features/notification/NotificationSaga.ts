import { every, request, watcher } from '../workflow';
import { NotificationRepository } from './NotificationRepository';
import { NotificationsActions as A } from './NotificationsActions';

export const watchNotifications = watcher(
  every(
    A.getNotificationsCount,
    request(
      NotificationRepository.getNotificationsUnReadCount,
      (count) => [A.getNotificationsCountSuccess(count)],
      ({ message }) => [A.getNotificationsCountFailure(message)],
    ),
  ),
);
