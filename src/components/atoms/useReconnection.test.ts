import { act, renderHook } from '@testing-library/react-native';
import { watchConnectivity } from '#/platform/device/connectivity';
import { useReconnection } from './useReconnection';

jest.mock('#/platform/device/connectivity', () => ({ watchConnectivity: jest.fn() }));
const [[report]] = jest.mocked(watchConnectivity).mock.calls;

test.each([
  [['offline', 'missing', 'online'], 1],
  [['offline', 'online', 'missing'], 1],
  [['offline', 'online'], 0],
  [['missing', 'online'], 0],
])('after %j it is time to ask again %i times', (events, times) => {
  const { result, rerender } = renderHook(useReconnection, { initialProps: false });
  const before = result.current.attempt;
  for (const event of events) {
    if (event === 'missing') rerender(true);
    else act(() => report({ isConnected: event === 'online' }));
  }
  expect(result.current.attempt - before).toBe(times);
});

test('what a weak line has lost is asked for three times more, and as often after a return or for another thing', () => {
  jest.useFakeTimers();
  const ask = ({ isMissing, what }: { isMissing: boolean; what: string }) => useReconnection(isMissing, what);
  const { result, rerender, unmount } = renderHook(ask, { initialProps: { isMissing: false, what: 'hat' } });
  /** How often it is asked for within these seconds after a failure. */
  const attempts = (what: string, seconds: number) => {
    rerender({ isMissing: true, what });
    const before = result.current.attempt;
    act(() => jest.advanceTimersByTime(seconds * 1000));
    rerender({ isMissing: false, what });
    return result.current.attempt - before;
  };
  for (const what of ['hat', 'hat', 'shoe']) {
    expect([3, 15, 60, 6000].map((seconds) => attempts(what, seconds))).toEqual([1, 1, 1, 0]);
    if (what === 'hat') for (const isConnected of [false, true]) act(() => report({ isConnected }));
  }
  rerender({ isMissing: true, what: 'bag' });
  unmount();
  expect(jest.getTimerCount()).toBe(0);
});
