/*
 * Checks how many times the hook fetches the basket when an answer lacks its lines. It runs
 * against a real store and a sandbox that records requests; these are forgotten before the hook
 * mounts, so that only its own loads count.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { startBasket } from '#/testing/startBasket';
import { useBasketLoading } from './useBasketLoading';

/**
 * The screen is always in front, and focus and blur never fire later. Jest lets a mock factory use
 * an outer variable only if its name starts with `mock`.
 */
const mockNavigation = { isFocused: () => true, onFocus: () => () => {}, onBlur: () => () => {} };
jest.mock('#/navigation/AppNavigation', () => ({ useAppNavigation: () => mockNavigation }));

// The names continue the "a" of the title, as in "an answer" and "a failed load". Two loads are
// the opening one and a single repeat.
test.each([
  ['n answer that leaves out the lines is followed by one more load', {}, 2],
  [' failed load is left to the shopper to try again', { status: 500 }, 1],
])('a%s', async (_, answer, loads) => {
  const { store, sandbox, until, basketAtRest } = await startBasket();
  await sandbox.forgetRequests();
  await sandbox.answer({ method: 'GET', path: '/carts/', ...answer });
  const isLoading = () => store.getState().cart.loaders.basketItems;

  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const tracking = { send: () => {}, shopper: () => ({}) } as never;
  const { rerender } = renderHook((isShort: boolean) => useBasketLoading(tracking, isShort), {
    wrapper,
    initialProps: false,
  });
  // The opening load must have begun before the lines are reported missing.
  await act(() => until(isLoading));
  rerender(true);
  // Several rounds leave time for a surplus load to start and be counted.
  for (let round = 0; round < 3; round++)
    await act(async () => {
      await basketAtRest();
      await new Promise(setImmediate);
    });
  expect(await sandbox.requests('/carts/')).toHaveLength(loads);
});
