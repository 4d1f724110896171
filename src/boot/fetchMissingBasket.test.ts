import { CommonActions } from '#/events/CommonActions';
import { ask } from '#/features/ask';
import { CartSelector } from '#/features/cart/CartSelector';
import { UserActions } from '#/features/user/UserActions';
import { startBasket } from '#/testing/startBasket';
import { plainGoods } from '../../sandbox/cart/plainGoods';
import { fetchMissingBasket } from './fetchMissingBasket';

type Shop = Awaited<ReturnType<typeof startBasket>>;

const startAsGuest = ({ store }: Shop) => {
  store.dispatch(CommonActions.resetUserState());
  return ask(store.dispatch, (callback) => UserActions.loginGuest({ callback }));
};

test.each<[string, boolean, (shop: Shop) => Promise<unknown>]>([
  ['at the start', false, startAsGuest],
  ['when a customer signed in over a guest', true, ({ signIn }) => signIn()],
])(
  'a basket that did not come %s is asked for again, one that is there is not',
  async (_, isCustomer, begin) => {
    const shop = await startBasket({ isCustomer });
    const { store, sandbox, add, basketAtRest } = shop;
    const count = () => CartSelector.getUnitCount(store.getState());
    const [code] = plainGoods('orvellaae', 1);
    await add(code, 2);
    if (isCustomer) {
      await ask(store.dispatch, (callback) => UserActions.logoutUser({ callback }));
      await basketAtRest();
    }
    await sandbox.answer({ path: '/carts', status: 500 });
    await begin(shop);
    await basketAtRest();
    expect(count()).toBe(0);

    await sandbox.answerAsUsual();
    await fetchMissingBasket();
    await basketAtRest();
    expect(count()).toBe(2);
    await sandbox.forgetRequests();
    await fetchMissingBasket();
    expect(await sandbox.requests('/carts')).toEqual([]);
  },
);
