import { ask } from './ask';

test('a request that tells nothing fails at the deadline that its caller names', async () => {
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
