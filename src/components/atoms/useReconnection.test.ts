import { act, renderHook } from '@testing-library/react-native';
import { useReconnection } from './useReconnection';

let mockReport: (line: { isConnected: boolean }) => void = () => {};
jest.mock('#/platform/device/connectivity', () => ({
  watchConnectivity: (listener: typeof mockReport) => {
    mockReport = listener;
    return () => {};
  },
}));

test.each([
  [['offline', 'missing', 'online'], 1],
  [['offline', 'online', 'missing'], 1],
  [['offline', 'online'], 0],
  [['missing', 'online'], 0],
])('after %j it is time to ask again %i times', (events, times) => {
  const { result, rerender } = renderHook(useReconnection, { initialProps: false });
  for (const event of events) {
    if (event === 'missing') rerender(true);
    else act(() => mockReport({ isConnected: event === 'online' }));
  }
  expect(result.current).toBe(times);
});
