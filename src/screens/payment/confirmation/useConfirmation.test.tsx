import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { createStore } from '#/app/store';
import { CommonActions } from '#/events/CommonActions';
import { CartActions } from '#/features/cart/CartActions';
import { DeliveryEstimate } from '#/features/cart/models/DeliveryEstimate';
import { OrderModel } from '#/features/order/models/OrderModel';
import { OrderActions } from '#/features/order/OrderActions';
import { UserActions } from '#/features/user/UserActions';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { NavigationService } from '#/navigation/NavigationService';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { useConfirmation } from './useConfirmation';

jest.mock('#/api/StorageService', () => ({
  StorageService: { setApplicationStateChangedFlag: async () => undefined },
}));

function confirm(order: object) {
  const store = createStore();
  store.dispatch(UserActions.loginUserSuccess({ access_token: 'token' }));
  store.dispatch(
    CartActions.getDeliveryEstimateSuccess(new DeliveryEstimate({ deliveryEstimateMessage: 'nextday' })),
  );
  const data = ObjectMapper.deserialize(OrderModel, { order: { code: '1300001', ...order } });
  store.dispatch(OrderActions.placeOrderSuccess(data));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  return { store, ...renderHook(() => useConfirmation({} as AppNavigation, {}), { wrapper }) };
}

test.each([
  ['goes with the session, tells the order’s number', true, 'Splash', ['Your Order number is 1300001']],
  ['goes as another app has moved the shopper on, tells nothing', true, 'App', []],
  ['is left, tells nothing', false, 'App', []],
])('a confirmation that %s', (_, hasEnded, name, words) => {
  const dialog = jest.spyOn(AlertHelper, 'showAlert').mockReset().mockReturnValue();
  NavigationService.setTopLevelNavigator({ getRootState: () => ({ routes: [{ name }] }), resetRoot() {} });
  const { store, unmount } = confirm({});
  if (hasEnded) store.dispatch(CommonActions.resetUserState());
  unmount();
  expect(dialog.mock.calls.map(([, message]) => message)).toEqual(words);
});

test('the estimate for an address that was looked at first promises no collection', () => {
  const told = (order: object) => confirm(order).result.current.paid.estimate?.deliveryEstimateMessage;
  expect([told({}), told({ clickCollect: true })]).toEqual(['nextday', undefined]);
});
