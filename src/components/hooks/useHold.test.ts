import { act, renderHook } from '@testing-library/react-native';
import { longestHold } from '#/features/cart/longestHold';
import { useHold } from './useHold';

test('a wait holds the screen for so long at most, and the next one as long again', () => {
  jest.useFakeTimers();
  const { result, rerender } = renderHook(useHold, { initialProps: true });
  const after = (time: number) => {
    act(() => jest.advanceTimersByTime(time));
    return result.current;
  };
  expect(after(longestHold - 1)).toBe(true);
  expect(after(1)).toBe(false);
  rerender(false);
  rerender(true);
  expect(after(longestHold - 1)).toBe(true);
  rerender(false);
  expect(result.current).toBe(false);
  jest.useRealTimers();
});
