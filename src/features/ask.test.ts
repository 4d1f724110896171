/*
 * Checks two ends of `ask`: a request that never calls back fails at its deadline, and an outcome
 * reaches only the customer who asked. The first argument merely returns the action, so no store
 * handles it.
 */
import { StoreProviderService } from '#/events/StoreProviderService';
import { UserTypes } from '#/http/HybrisConstants';
import { ask } from './ask';
import type { Outcome } from './Outcome';

test('a request that tells nothing fails at the deadline that its caller names', async () => {
  // The clock has to be faked before `ask` starts its timer.
  jest.useFakeTimers();
  const outcome = ask(
    (action) => action,
    () => ({ type: 'SILENT' }),
    25_000,
  );
  jest.advanceTimersByTime(25_000);
  await expect(outcome).rejects.toThrow();
  jest.useRealTimers();
});

test.each([
  ['the customer who asked', 'ann@example.com', { status: false, message: 'No' }],
  ['nobody else', 'ben@example.com', undefined],
])('%s learns of a failure', async (_, next, learnt) => {
  const signIn = (username: string) => {
    const user = { token: { username, user_type: UserTypes.registered } };
    StoreProviderService.init(() => ({ getState: () => ({ user }) }) as never);
  };
  signIn('ann@example.com');
  let tell = (_outcome: Outcome) => {};
  const outcome = ask(
    (action) => action,
    (callback) => {
      // `tell` is called without any wait in between, so the test needs `ask` to build the action
      // before it returns.
      tell = callback;
      return { type: 'CHANGE' };
    },
  );
  signIn(next);
  tell({ status: false, message: 'No' });
  expect(await outcome).toEqual(learnt);
});
