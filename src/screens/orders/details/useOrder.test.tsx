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
  await sandbox.answer({ path: 'orders/6', status: 400, body: { errors: [{ message: 'Not today' }] } });
  for (const code of ['7', '8', '9'])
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

  const failed = openPage('6');
  await loaded();
  const read = openPage('7');
  await loaded();
  const answer = holdNext('answer', /orders\/8/);
  const late = openPage('8');
  await answer.held;
  const last = openPage('9');
  for (const { close } of [failed, read, late]) close();
  await act(() => answer.letThrough());
  await loaded();
  expect([failed, read, late, last].map(({ drawn }) => [...drawn])).toEqual([
    ['', 'Not today'],
    ['', '7'],
    [''],
    ['', '9'],
  ]);
});
