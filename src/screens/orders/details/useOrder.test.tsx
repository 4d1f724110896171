import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { OrderSelector } from '#/features/order/OrderSelector';
import { holdNext } from '#/testing/connectPhone';
import { startShop } from '#/testing/startShop';
import { useOrder } from './useOrder';

test('pages of orders that open before the last one has gone show their own order alone', async () => {
  const { store, sandbox, until } = await startShop();
  await sandbox.answer({ path: 'orders/6', status: 400 });
  for (const code of ['7', '8'])
    await sandbox.answer({ path: `orders/${code}`, status: 200, body: { code } });

  let front = '';
  function openPage(orderId: string) {
    front = orderId;
    const navigation = { isFocused: () => front === orderId, addListener: () => () => {} };
    const wrapper = ({ children }: { children: ReactNode }) => (
      <NavigationContext value={navigation as never}>
        <Provider store={store}>{children}</Provider>
      </NavigationContext>
    );
    const drawn = new Set<string>();
    const { unmount } = renderHook(
      () => {
        const { order, errorMessage } = useOrder(orderId);
        drawn.add(order?.code ?? errorMessage);
      },
      { wrapper },
    );
    return { drawn, close: unmount };
  }
  const loaded = () => act(() => until((state) => !OrderSelector.orderDetailsLoading(state)));

  const failure = holdNext('answer', /orders\/6/);
  const failing = openPage('6');
  await failure.held;
  const first = openPage('7');
  await act(() => failure.letThrough());
  await loaded();
  const answer = holdNext('answer', /orders\/8/);
  const second = openPage('8');
  failing.close();
  first.close();
  await act(() => answer.letThrough());
  await loaded();
  expect([failing, first, second].map(({ drawn }) => [...drawn])).toEqual([[''], ['', '7'], ['', '8']]);
});
