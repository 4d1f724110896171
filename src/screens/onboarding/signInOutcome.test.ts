import type { Callback } from '#/features/Outcome';
import { signInOutcome } from './signInOutcome';

test('a sign-in that tells nothing has failed after a while, whatever it tells later', async () => {
  jest.useFakeTimers();
  let tell: Callback = () => undefined;
  const outcome = signInOutcome((callback) => {
    tell = callback;
  });
  jest.advanceTimersByTime(60_000);
  tell({ status: true, message: '' });
  expect(await outcome).toEqual({ status: false, message: '' });
  jest.useRealTimers();

  const told = { status: true, message: 'in' };
  expect(await signInOutcome((callback) => callback(told))).toEqual(told);
});
