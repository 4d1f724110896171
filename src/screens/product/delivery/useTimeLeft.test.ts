/*
 * Checks the countdown under Jest's fake timers, which also fake `Date.now()`, so minutes pass at
 * once and the clock can be moved by hand.
 */
import { act, renderHook } from '@testing-library/react-native';
import { DateUtil } from '#/i18n/DateUtil';
import { I18nService } from '#/i18n/I18nService';
import { useTimeLeft } from './useTimeLeft';

const minute = 60_000;
const cutOff = (cutoffHours: string, cutoffMinutes: string, timerRequired = true) => ({
  cutoffHours,
  cutoffMinutes,
  timerRequired,
});
const passMinute = () => act(() => void jest.advanceTimersByTime(minute));

beforeAll(() => I18nService.init());
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('counts from the answer, not from the drawing, and makes up for a sleep', () => {
  // Answered a minute ago with 3:01 to go, so the first drawing already says 3:00.
  const answeredAt = Date.now() - minute;
  const { result, rerender } = renderHook(() => useTimeLeft(cutOff('3', '1'), answeredAt));
  expect(result.current).toBe(DateUtil.getTimerMessage(3, 0));
  passMinute();
  rerender(undefined);
  expect(result.current).toBe(DateUtil.getTimerMessage(2, 59));
  // Moves the clock without firing a timer, as a sleep does. The next minute makes 180 since the
  // answer, which leaves 1 of 181.
  jest.setSystemTime(Date.now() + 177 * minute);
  passMinute();
  expect(result.current).toBe(DateUtil.getTimerMessage(0, 1));
  passMinute();
  expect(result.current).toBeUndefined();
});

// A timer not asked for, a zero cut-off and unreadable digits all come to zero minutes.
test.each([cutOff('2', '30', false), cutOff('0', '0'), cutOff('', 'soon')])(
  'no countdown for %o',
  (given) => {
    expect(renderHook(() => useTimeLeft(given, Date.now())).result.current).toBe('');
  },
);
