import type { Callback, Outcome } from '#/features/Outcome';
import { withDeadline } from '#/utils/withDeadline';

/** What a sign-in step tells its callback. A step that tells nothing counts as failed in the end. */
export const signInOutcome = (start: (callback: Callback) => void, longestWait = 25_000): Promise<Outcome> =>
  withDeadline(new Promise<Outcome>(start), longestWait).catch(() => ({ status: false, message: '' }));
