/*
 * Runs the notification reducer over real action creators and checks both what an action changes
 * and what it leaves alone. The table starts from a state with one message and a count of one. The
 * later tests replay short sequences from the initial state, and the inbox is read through its
 * selector.
 */
import { CommonActions } from '#/events/CommonActions';
import type { Action } from '../actionCreators';
import { Notifications } from './models/Notifications';
import { notificationReducer } from './NotificationReducer';
import { NotificationSelector } from './NotificationSelector';
import { initialNotificationState as initial, type NotificationState } from './NotificationState';
import { NotificationsActions as A } from './NotificationsActions';

/**
 * Replays actions in order from the initial state, so the reducer itself makes each state under
 * test.
 */
const after = (...actions: readonly Action[]): NotificationState =>
  actions.reduce<NotificationState>((state, action) => notificationReducer(state, action), initial);

const { loaders, error } = initial;
const message = new Notifications({ id: '7', deepLinkURL: 'https://shop.example/ae/en/sale' });
/**
 * Both successes leave loaders and errors at their initial values, so the rows can spread those of
 * `initial` and name just the one that differs.
 */
const known = after(A.getNotificationsSuccess([message]), A.getNotificationsCountSuccess(1));

test.each<[string, Action, Partial<NotificationState>]>([
  ['a fetch', A.getNotifications(), { notifications: null, loaders: { ...loaders, notifications: true } }],
  [
    'no inbox',
    A.getNotificationsFailure('no'),
    { notifications: null, error: { ...error, notifications: 'no' } },
  ],
  ['a count', A.getNotificationsCount(), { unReadCount: null, loaders: { ...loaders, unReadCount: true } }],
  [
    'no count',
    A.getNotificationsCountFailure('no'),
    { unReadCount: null, error: { ...error, unReadCount: 'no' } },
  ],
  [
    'a look at the permission',
    A.getNotificationsEnableStatus({}),
    { loaders: { ...loaders, isEnable: true } },
  ],
  ['a sign-out', CommonActions.resetUserState(), {}],
])('%s leaves all else as it was', (_, action, changes) => {
  expect(notificationReducer(known, action)).toEqual({ ...known, ...changes });
});

test('an inbox that is not known is not an empty one', () => {
  const inbox = (notification: NotificationState) =>
    NotificationSelector.getNotificationsState({ notification });
  expect(inbox(known)).toEqual([message]);
  // Null passes through the selector as null, so a screen can tell waiting from having no
  // messages.
  expect(inbox(after(A.getNotifications()))).toBeNull();
  expect(inbox(after(A.getNotifications(), A.getNotificationsSuccess([])))).toEqual([]);
});

test('pushes count as forbidden once the permission cannot be read', () => {
  const allowed = after(A.getNotificationsEnableStatus({}), A.getNotificationsEnableStatusSuccess(true));
  expect(allowed).toEqual({ ...initial, isEnable: true });
  // The flag goes from true back to false, and the text 'no' is dropped because `error` has no
  // field for the permission.
  expect(notificationReducer(allowed, A.getNotificationsEnableStatusFailure('no'))).toEqual(initial);
});
