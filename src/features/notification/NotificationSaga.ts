/*
 * Answers notification requests with calls to the repository or the push service, and turns each
 * result into a success or failure action. Each of these calls has a deadline, and a failure
 * passes its message on.
 */
import { withDeadline } from '#/utils/withDeadline';
import { UserActions } from '../user/UserActions';
import { every, request, tell, wait, watcher } from '../workflow';
import { NotificationRepository } from './NotificationRepository';
import { NotificationsActions as A } from './NotificationsActions';
import { OneSignalManager } from './OneSignalManager';

/** A vendor's library that never answers leaves no spinner behind. */
const patience = 10_000;

/**
 * Runs after guest and customer sign-ins alike, since a guest too may have taken the phone over.
 * For anyone but the stored owner, pushes that are still allowed get switched off.
 */
function* followShopper() {
  yield* wait(OneSignalManager.getInstance().followShopper());
}

/**
 * The permission request lists its success action ahead of the callback, which gets the same
 * status.
 */
export const watchNotifications = watcher(
  every(UserActions.loginGuestSuccess, followShopper),
  every(UserActions.loginUserSuccess, followShopper),
  every(
    A.getNotifications,
    request(
      () => withDeadline(NotificationRepository.getNotifications(), patience),
      (entries) => [A.getNotificationsSuccess(entries)],
      ({ message }) => [A.getNotificationsFailure(message)],
    ),
  ),
  every(
    A.getNotificationsCount,
    request(
      () => withDeadline(NotificationRepository.getNotificationsUnReadCount(), patience),
      (count) => [A.getNotificationsCountSuccess(count)],
      ({ message }) => [A.getNotificationsCountFailure(message)],
    ),
  ),
  every(
    A.getNotificationsEnableStatus,
    request(
      () => withDeadline(OneSignalManager.getInstance().getPermissionSubscriptionState(), patience),
      ({ notificationsEnabled: status }, { onCallback }) => [
        A.getNotificationsEnableStatusSuccess(status),
        tell(onCallback, { status, message: '' }),
      ],
      ({ message }) => [A.getNotificationsEnableStatusFailure(message)],
    ),
  ),
);
