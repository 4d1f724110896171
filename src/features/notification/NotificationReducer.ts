/*
 * Turns notification actions into the inbox, the unread count and the push permission, each with
 * its own loading flag.
 */
import { slice } from '../slice';
import { initialNotificationState } from './NotificationState';
import { NotificationsActions as A } from './NotificationsActions';

const { starts, ends, clears, stores, on, operation, reducer } = slice(initialNotificationState);

/**
 * `operation` covers start, success and failure, and the `on` after it sets the value to null at
 * the start and on failure, so an old inbox or count cannot pass for a current one. The permission
 * goes without `operation`, as it has no error field.
 */
export const notificationReducer = reducer([
  operation(
    'notifications',
    A.getNotifications,
    A.getNotificationsSuccess,
    A.getNotificationsFailure,
    clears('notifications'),
    stores('notifications'),
  ),
  on([A.getNotifications, A.getNotificationsFailure], (state) => ({ ...state, notifications: null })),

  operation(
    'unReadCount',
    A.getNotificationsCount,
    A.getNotificationsCountSuccess,
    A.getNotificationsCountFailure,
    clears('unReadCount'),
    stores('unReadCount'),
  ),
  on([A.getNotificationsCount, A.getNotificationsCountFailure], (state) => ({ ...state, unReadCount: null })),

  on(A.getNotificationsEnableStatus, starts('isEnable')),
  on(A.getNotificationsEnableStatusSuccess, ends('isEnable'), stores('isEnable')),
  on(A.getNotificationsEnableStatusFailure, ends('isEnable'), (state) => ({ ...state, isEnable: false })),
]);
