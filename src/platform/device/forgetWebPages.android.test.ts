import { type TurboModule, TurboModuleRegistry } from 'react-native';
import { forgetWebPages } from './forgetWebPages.android';

test('an Android without a web view, which never answers, holds up nobody who signs out', async () => {
  jest.useFakeTimers();
  const clearCookies = jest.fn();
  jest.spyOn(TurboModuleRegistry, 'getEnforcing').mockReturnValue({ clearCookies } as TurboModule);
  const isOver = jest.fn();
  forgetWebPages().then(isOver);
  await jest.advanceTimersByTimeAsync(2000);
  expect([clearCookies.mock.calls.length, isOver.mock.calls.length]).toEqual([1, 1]);
});
