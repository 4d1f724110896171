import { AlertHelper } from '#/alerts/AlertHelper';
import { CommonActions } from '#/events/CommonActions';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { holdNext } from '#/testing/connectPhone';
import { startBasket } from '#/testing/startBasket';
import { plainGoods } from '../../../../sandbox/cart/plainGoods';
import { addSet } from './addSet';
import { showFilledBasket } from './showFilledBasket';

test('a set that is added while its page is left shows in the basket', async () => {
  const [productCode] = plainGoods('orvellaae', 1);
  const { store, shown } = await startBasket();
  await addSet(store, { addToCartProductData: [{ productCode, quantity: 2 }] });
  showFilledBasket(store, { isFocused: () => false } as AppNavigation);
  expect(await shown()).toEqual({ [productCode]: 2 });
});

test('nobody else is told of a set that its customer had added before they left', async () => {
  const [productCode] = plainGoods('orvellaae', 1);
  const { store } = await startBasket({ isCustomer: true });
  const told = jest.spyOn(AlertHelper, 'error');
  const answer = holdNext('answer', /addProductsToCart/);
  const added = addSet(store, { addToCartProductData: [{ productCode, quantity: 1 }] });
  await answer.held;
  store.dispatch(CommonActions.resetUserState());
  await answer.letThrough();
  expect(await added).toBe(false);
  expect(told).not.toHaveBeenCalled();
});

test('a set makes the basket that was not there yet', async () => {
  const [productCode] = plainGoods('orvellaae', 1);
  const { store, held } = await startBasket();
  store.dispatch(CommonActions.resetUserState());
  expect(await addSet(store, { addToCartProductData: [{ productCode, quantity: 2 }] })).toBe(true);
  expect(await held()).toEqual({ [productCode]: 2 });
});
