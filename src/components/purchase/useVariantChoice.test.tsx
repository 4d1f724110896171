import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { ask } from '#/features/ask';
import { ownProductStore } from '#/features/product/ownProductStore';
import { ProductActions } from '#/features/product/ProductActions';
import { Variant } from '#/models/Variant';
import { holdNext } from '#/testing/connectPhone';
import { startShop } from '#/testing/startShop';
import { specialCode } from '../../../sandbox/catalogue/specialProducts';
import { useVariantChoice } from './useVariantChoice';

let mockIsFocused = true;
jest.mock('#/navigation/AppNavigation', () => ({
  useAppNavigation: () => ({ isFocused: () => mockIsFocused }),
}));

async function startOnProduct() {
  const { store, sandbox } = await startShop({ concept: 'orvella', isCustomer: false });
  const own = ownProductStore(store, 'page');
  const open = (owner: string, code: string) =>
    ask<true>(store.dispatch, (told) =>
      ProductActions.getProductDetailData({ code, owner, onCallback: () => told(true) }),
    );
  await open('page', specialCode('orvella', 'colorsAndSizes'));
  await sandbox.answer({ path: 'variantDetail|pricePromotionData', status: 500 });
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={own}>{children}</Provider>;
  return { page: renderHook(useVariantChoice, { wrapper }), open };
}
type Start = Awaited<ReturnType<typeof startOnProduct>>;

test.each<[string, 'chooseColour' | 'chooseSize', (start: Start) => unknown, number]>([
  ['colour fails on its page', 'chooseColour', () => {}, 1],
  ['colour is dropped for another product', 'chooseColour', ({ open }) => open('next', '11900201'), 0],
  ['size fails after the page was closed', 'chooseSize', ({ page }) => page.unmount(), 0],
  [
    'size fails while another screen covers the page',
    'chooseSize',
    () => {
      mockIsFocused = false;
    },
    0,
  ],
])('a %s', async (_, choose, leave, words) => {
  const tell = jest
    .spyOn(AlertHelper, 'inform')
    .mockReset()
    .mockImplementation(() => {});
  mockIsFocused = true;
  const start = await startOnProduct();
  const { current } = start.page.result;
  const call = holdNext('call', /variantDetail|pricePromotionData/);
  let chosen: Promise<boolean> | undefined;
  await act(async () => {
    chosen = current[choose](new Variant({ code: '1190010102' }));
    await call.held;
  });
  await act(async () => leave(start));
  await act(async () => {
    await call.letThrough();
    await chosen;
  });
  expect(tell).toHaveBeenCalledTimes(words);
});
