import { CommonActions } from '#/events/CommonActions';
import { ask } from '#/features/ask';
import { CartSelector } from '#/features/cart/CartSelector';
import { UserActions } from '#/features/user/UserActions';
import { startBasket } from '#/testing/startBasket';
import { plainGoods } from '../../sandbox/cart/plainGoods';
import { fetchMissingBasket } from './fetchMissingBasket';

test('a basket that could not be asked for at the start is asked for again, one that is there is not', async () => {
  const { store, sandbox, add, basketAtRest } = await startBasket();
  const count = () => CartSelector.getUnitCount(store.getState());
  const [code] = plainGoods('orvellaae', 1);
  await add(code, 2);
  await sandbox.answer({ path: '/carts', status: 500 });
  store.dispatch(CommonActions.resetUserState());
  await ask(store.dispatch, (callback) => UserActions.loginGuest({ callback }));
  await basketAtRest();
  expect(count()).toBe(0);

  await sandbox.answerAsUsual();
  await fetchMissingBasket();
  expect(count()).toBe(2);
  await sandbox.forgetRequests();
  await fetchMissingBasket();
  expect(await sandbox.requests('/carts')).toEqual([]);
});
