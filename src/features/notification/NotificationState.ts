import type { JsonRecord } from '#/utils/ObjectMapper';

/** The inbox of marketing messages. It outlives a sign-out: the phone keeps the messages, not the account. */
export interface NotificationState {
  /** JSON records; null while they are fetched and after a failure. */
  readonly notifications: readonly JsonRecord[] | null;
  /** Null while it is counted and after a failure. */
  readonly unReadCount: number | null;
  /** Whether pushes are allowed. */
  readonly isEnable: boolean;
  readonly loaders: {
    readonly notifications: boolean;
    readonly unReadCount: boolean;
    readonly isEnable: boolean;
  };
  readonly error: { readonly notifications: string; readonly unReadCount: string };
}

export const initialNotificationState: NotificationState = {
  notifications: [],
  unReadCount: 0,
  isEnable: false,
  loaders: { notifications: false, unReadCount: false, isEnable: false },
  error: { notifications: '', unReadCount: '' },
};
