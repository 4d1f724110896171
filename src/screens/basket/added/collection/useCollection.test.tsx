import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore } from 'redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { PreCheckoutActions } from '#/features/preCheckout/PreCheckoutActions';
import { preCheckoutReducer } from '#/features/preCheckout/PreCheckoutReducer';
import { ProductReference } from '#/models/ProductDetail';
import { RouteNames } from '#/navigation/RouteNames';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { useCollection } from './useCollection';

const mockNavigation = { isFocused: jest.fn(), navigate: jest.fn() };
jest.mock('#/navigation/AppNavigation', () => ({ useAppNavigation: () => mockNavigation }));
jest.mock('#/components/purchase/addToBasket', () => ({ addToBasket: async () => ({}) }));

test.each([
  ['stays sees the basket', true, 0, [[RouteNames.basket]]],
  ['has left reads that it is there', false, 1, []],
])('who adds the last piece and %s', async (_, isInFront, words, opened) => {
  const told = jest.spyOn(AlertHelper, 'success').mockReset().mockReturnValue();
  mockNavigation.navigate.mockReset();
  mockNavigation.isFocused.mockReturnValue(isInFront);
  const store = legacy_createStore(combineReducers({ preCheckoutDetails: preCheckoutReducer }));
  const lamp = { referenceType: 'COLLECTION', target: { baseProduct: 'lamp' } };
  store.dispatch(
    PreCheckoutActions.setReferenceProductDetail([ObjectMapper.deserialize(ProductReference, lamp)], 'sofa'),
  );
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useCollection({ productId: 'sofa' }, () => {}), { wrapper });
  const [piece] = result.current.references;
  await act(async () => void (await result.current.onAddToBasket(piece)));
  expect(told).toHaveBeenCalledTimes(words);
  expect(mockNavigation.navigate.mock.calls).toEqual(opened);
});
