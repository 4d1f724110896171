/*
 * Builds the actions by which screens ask for the inbox, the unread count and the push permission,
 * and by which the saga reports the results to the reducer.
 */
import { bare, withError, withModels, withPayload } from '../actionCreators';
import type { Callback } from '../Outcome';
import type { Notifications } from './models/Notifications';
import { NotificationsActionTypes as T } from './NotificationsActionTypes';

/**
 * The callback is optional, so a caller that just wants the stored flag refreshed passes `{}`.
 */
interface StatusRequest {
  /** Is told whether pushes are allowed; not called when that cannot be found out. */
  readonly onCallback?: Callback;
}

/**
 * The inbox success takes models, although the slice is typed to hold JSON records and the
 * selector builds models from them again.
 */
export const NotificationsActions = {
  getNotifications: bare(T.FETCH_NOTIFICATIONS),
  getNotificationsSuccess: withModels<Notifications>(T.FETCH_NOTIFICATIONS_SUCCESS),
  getNotificationsFailure: withError(T.FETCH_NOTIFICATIONS_FAILURE),
  getNotificationsCount: bare(T.FETCH_NOTIFICATIONS_COUNT),
  getNotificationsCountSuccess: withPayload<number>(T.FETCH_NOTIFICATIONS_COUNT_SUCCESS),
  getNotificationsCountFailure: withError(T.FETCH_NOTIFICATIONS_COUNT_FAILURE),
  getNotificationsEnableStatus: withPayload<StatusRequest>(T.FETCH_NOTIFICATIONS_ENABLE),
  getNotificationsEnableStatusSuccess: withPayload<boolean>(T.FETCH_NOTIFICATIONS_ENABLE_SUCCESS),
  getNotificationsEnableStatusFailure: withError(T.FETCH_NOTIFICATIONS_ENABLE_FAILURE),
};
