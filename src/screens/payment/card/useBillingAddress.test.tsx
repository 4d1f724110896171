import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { startShop } from '#/testing/startShop';
import { useBillingAddress } from './useBillingAddress';

jest.mock('#/navigation/AppNavigation', () => ({ useAppNavigation: () => ({}) }));

test("a customer's addresses that come after the form wait until they are asked for", async () => {
  const { store } = await startShop({ isCustomer: true });
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useBillingAddress(true), { wrapper });
  expect(result.current.options).toEqual([]);
  await waitFor(() => expect(result.current.options).not.toEqual([]));
  expect(result.current.isTyping).toBe(true);
  act(() => result.current.pick());
  const { isTyping, suggestedId, addressOf } = result.current;
  expect([isTyping, addressOf(suggestedId)]).toEqual([false, { addressID: suggestedId }]);
});
