import { act, renderHook } from '@testing-library/react-native';
import { createRef, type ReactNode, type RefObject } from 'react';
import { Provider } from 'react-redux';
import { CartActions } from '#/features/cart/CartActions';
import { BillingDetails } from '#/features/payment/models/BillingDetails';
import { isTyping } from '#/platform/device/isTyping';
import { startShop } from '#/testing/startShop';
import { ObjectMapper } from '#/utils/ObjectMapper';
import type { CardFormHandle } from './CardFormProps';
import { useCardForm } from './useCardForm';

jest.mock('#/navigation/AppNavigation', () => ({ useAppNavigation: () => ({}) }));
jest.mock('#/platform/device/isTyping');
jest.mock('./useGatewayVisit', () => ({ useGatewayVisit: () => ({}) }));

test.each([
  ['invites to type its number', false, true, 1],
  ['leaves the cursor where somebody types', true, true, 0],
  ['leaves it alone while another way to pay is selected', false, false, 0],
])('the form for a first card %s', async (_, types, isShown, times) => {
  const { store } = await startShop({ isCustomer: false });
  const billing = ObjectMapper.deserialize(BillingDetails, { selectedMOP: 'CREDIT_CARD' });
  store.dispatch(CartActions.getBillingDetailsSuccess(billing));
  jest.mocked(isTyping).mockReturnValue(types);
  jest.useFakeTimers();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const host = {
    ref: createRef<CardFormHandle>(),
    onLoading: jest.fn(),
    onSubmitSuccess: jest.fn(),
    isOnPaymentScreen: true,
    isShown,
  };
  const { result } = renderHook(() => useCardForm(host, true), { wrapper });
  const focus = jest.fn();
  (result.current.field('cardNumber').ref as RefObject<unknown>).current = { focus };
  act(() => jest.runOnlyPendingTimers());
  jest.useRealTimers();
  expect(focus).toHaveBeenCalledTimes(times);
});
