import { CommonActions } from '#/events/CommonActions';
import { startBasket } from '#/testing/startBasket';
import { plainGoods } from '../../../../sandbox/cart/plainGoods';
import { addSet } from './addSet';

test('a set makes the basket that was not there yet', async () => {
  const [productCode] = plainGoods('orvellaae', 1);
  const { store, held } = await startBasket();
  store.dispatch(CommonActions.resetUserState());
  expect(await addSet(store, { addToCartProductData: [{ productCode, quantity: 2 }] })).toBe(true);
  expect(await held()).toEqual({ [productCode]: 2 });
});
