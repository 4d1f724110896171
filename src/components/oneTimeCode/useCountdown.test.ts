import { act, renderHook } from '@testing-library/react-native';
import { useCountdown } from './useCountdown';

test('the wait for a new code ends on time, also for a shopper who was in another app', () => {
  jest.useFakeTimers();
  const { result } = renderHook(useCountdown);
  const after = (seconds: number) => {
    act(() => void jest.advanceTimersByTime(seconds * 1000));
    return result.current.secondsLeft;
  };
  expect(after(1)).toBeUndefined();

  act(() => result.current.start(60));
  expect([after(0), after(1), after(58), after(1)]).toEqual([59, 58, 0, undefined]);

  act(() => result.current.start(60));
  jest.setSystemTime(Date.now() + 40_000);
  expect(after(1)).toBe(18);
});
