import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { ProductService } from '#/features/product/ProductService';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';
import { startBasket } from '#/testing/startBasket';
import { specialCode } from '../../../sandbox/catalogue/specialProducts';
import { useRailAddition } from './useRailAddition';

test.each([
  ['sa', 'furniture', true],
  ['sa', 'lamp', false],
  ['ae', 'furniture', false],
])('in %s a rail’s %s of one colour and no size opens the sheet: %s', async (country, kind, isAsked) => {
  const { store, held } = await startBasket({ concept: 'quillon', country, isCustomer: false });
  const code = specialCode('quillon', 'plain');
  const product = Object.assign(await ProductService.getProductAlone(code), {
    conceptDelivery: kind === 'furniture',
  });
  store.dispatch(RecommendationActions.updateRecommendationSelectedItem(product, product));
  const openSheet = jest.fn();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useRailAddition('HomeScreen', openSheet), { wrapper });
  await act(async () => void (await result.current.run()));
  expect(openSheet.mock.calls).toEqual(isAsked ? [[code]] : []);
  expect(await held()).toEqual(isAsked ? {} : { [code]: 1 });
});
