import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { startBasket } from '#/testing/startBasket';
import { plainGoods } from '../../../../sandbox/cart/plainGoods';
import { useShippingRecord } from './useShippingRecord';

test('a basket whose promo code no longer holds is told in words', async () => {
  const { store, sandbox, add } = await startBasket();
  await add(plainGoods('orvellaae', 1)[0]);
  const cartValidationResponse = { voucherErrorMessageMap: [{ key: 'WELCOME' }] };
  await sandbox.answer({ path: 'shippingDetails', body: { cartValidationResponse } });
  const { result } = renderHook(() => useShippingRecord({ isFromBasket: true }), {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  await waitFor(() => expect(result.current.error).toMatch(/this voucher is invalid/));
});
