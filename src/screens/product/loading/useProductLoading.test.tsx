import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { ProductActions } from '#/features/product/ProductActions';
import { ProductSelector } from '#/features/product/ProductSelector';
import { startShop } from '#/testing/startShop';
import { findProduct } from '../../../../sandbox/catalogue/findProduct';
import { specialCode } from '../../../../sandbox/catalogue/specialProducts';
import { useProductLoading } from './useProductLoading';

const mockNavigation = { isFocused: () => true, addListener: jest.fn(() => () => {}) };
jest.mock('#/navigation/AppNavigation', () => ({ useAppNavigation: () => mockNavigation }));

const code = specialCode('orvella', 'pricedBySize');
const [cheapest, { code: size, price }] = findProduct('ae', code).product.colors[0].sizes;
const chosen = { size, price, quantity: 3 };
const anew = { size: '', price: cheapest.price, quantity: 1 };

interface Start {
  readonly page: { readonly current: ReturnType<typeof useProductLoading> };
  readonly fail: (path: string, status: number) => Promise<unknown>;
}

test.each<[string, (start: Start) => unknown, object]>([
  ['outlast a look at another product', () => {}, chosen],
  ['outlast a line that fails on the way back', ({ fail }) => fail(code, 503), chosen],
  [
    'outlast one that fails for the price alone',
    ({ fail }) => fail(`${size}/pricePromotionData`, 503),
    chosen,
  ],
  ['begin anew where that size is gone', ({ fail }) => fail(`${size}/pricePromotionData`, 404), anew],
  ['begin anew after an addition', ({ page }) => page.current.beginAnewOnReturn(), anew],
  [
    'begin anew after an addition, though the line fails then',
    ({ page, fail }) => {
      page.current.beginAnewOnReturn();
      return fail(code, 503);
    },
    anew,
  ],
])('size and quantity %s', async (_, meanwhile, expected) => {
  const { store, sandbox, until } = await startShop({ concept: 'orvella', isCustomer: false });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext value={mockNavigation as never}>
      <Provider store={store}>{children}</Provider>
    </NavigationContext>
  );
  const { result: page } = renderHook(() => useProductLoading({ code }), { wrapper });
  const loaded = () => act(() => until((state) => !ProductSelector.getProductLoading(state)));
  await loaded();
  act(() => {
    page.current.store.dispatch(ProductActions.updateSize(size));
    page.current.setQuantity(3);
  });
  // The page's sections read every change.
  page.current.store.getState();

  const fail = (path: string, status: number) =>
    sandbox.answer({ path: `v2/.*/products/${path}\\?`, status, times: 1 });
  await act(async () => void (await meanwhile({ page, fail })));
  // Once another page has used the slice, the one in front asks again.
  act(() => void store.dispatch(ProductActions.getProductDetailData({ code: '', owner: 'other' })));
  await loaded();
  if (page.current.error) act(page.current.retry);
  await loaded();

  const variant = ProductSelector.getSelectedVariant(page.current.store.getState());
  expect({ size: variant?.sizeCode, price: variant?.priceValue, quantity: page.current.quantity }).toEqual(
    expected,
  );
});
