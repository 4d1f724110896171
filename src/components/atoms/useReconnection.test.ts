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
  const before = result.current;
  for (const event of events) {
    if (event === 'missing') rerender(true);
    else act(() => report({ isConnected: event === 'online' }));
  }
  expect(result.current - before).toBe(times);
});
