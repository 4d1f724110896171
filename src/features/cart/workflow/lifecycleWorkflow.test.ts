import { AlertHelper } from '#/alerts/AlertHelper';
import { StorageService } from '#/api/StorageService';
import { ANONYMOUS } from '#/api/UserTokenRecord';
import { CommonActions } from '#/events/CommonActions';
import { CartIdStorage } from '#/storage/CartIdStorage';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';
import { holdNext } from '#/testing/connectPhone';
import { startBasket } from '#/testing/startBasket';
import { plainGoods } from '../../../../sandbox/cart/plainGoods';
import { shopper } from '../../../../sandbox/customers';
import { errorBody } from '../../../../sandbox/refusal';
import { ask } from '../../ask';
import { UserActions } from '../../user/UserActions';
import { CartActions } from '../CartActions';
import { CartRepository } from '../CartRepository';
import { CartSelector } from '../CartSelector';

const [dress, shoes] = plainGoods('orvellaae', 2);
const lost = { status: 400, body: { errors: [{ type: 'CartError', reason: 'notFound', message: 'Gone' }] } };
const create = { method: 'POST', path: '/carts\\?' };
const merge = { method: 'POST', path: '/carts$' };
const fetching = { method: 'GET', path: '/carts/' };

test("a guest's basket outlives a start on a bad line, and a token that runs out", async () => {
  const { store, sandbox, add, load, shown, basketAtRest } = await startBasket();
  await add(dress, 2);
  await basketAtRest();

  store.dispatch(CommonActions.resetUserState());
  await sandbox.answer({ ...fetching, drop: true, times: 2 });
  await ask(store.dispatch, (callback) => UserActions.loginGuest({ callback }));
  expect(await load()).toMatchObject({ status: false });
  expect(await shown()).toEqual({});

  await sandbox.expireTokens();
  await load();
  expect(await shown()).toEqual({ [dress]: 2 });
});

test("at sign-in the guest's goods join the customer's, once", async () => {
  const { sandbox, add, signIn, shown, carts } = await startBasket();
  await add(dress);
  await sandbox.call('POST', '/carts/fill', { customer: shopper.email, count: 2 });
  await signIn();
  expect(await CartIdStorage.getGuestCartId()).toBeUndefined();
  await signIn();
  expect(await shown()).toEqual({ [dress]: 2, [shoes]: 1 });
  expect(await carts()).toHaveLength(1);
});

test.each([
  ['fails', { status: 503 }],
  ['only loses its answer', { loseAnswer: true }],
  ['a proxy turns away', { status: 400, body: 'Request Header Or Cookie Too Large' }],
  ['the backend breaks down over', { status: 400, body: errorBody('ModelSavingError', 'No') }],
])('a merge that %s says so, and is made up for by the next load', async (_, fault) => {
  const { store, sandbox, add, signIn, load, shown } = await startBasket();
  await add(dress);
  await shown();
  const told = jest.spyOn(AlertHelper, 'error');
  await sandbox.answer({ ...merge, ...fault, times: 1 });
  await signIn();
  expect(CartSelector.getCartError(store.getState())).not.toBe('');
  await load();
  expect(await shown()).toEqual({ [dress]: 1 });
  expect(told).not.toHaveBeenCalled();
  told.mockRestore();
});

test.each([
  ['goods', 1],
  ['nothing', 0],
])('a guest with %s in a basket that cannot be merged is told so %d times', async (_, times) => {
  const { sandbox, add, load, signIn, shown } = await startBasket();
  await (times > 0 ? add(dress) : load());
  await shown();
  const told = jest.spyOn(AlertHelper, 'error');
  await sandbox.answer({ ...merge, status: 400, times: 1 });
  await signIn();
  expect(await shown()).toEqual({});
  expect(told).toHaveBeenCalledTimes(times);
  told.mockRestore();
});

test("whoever waits is told also when the guest's basket cannot be merged any more", async () => {
  const { load, store, signIn } = await startBasket();
  await signIn();
  await CartIdStorage.saveCartToLocalStorage('1', 'forgotten', false);
  expect(await ask(store.dispatch, (onCallback) => CartActions.createCart({ onCallback }))).toMatchObject({
    status: true,
  });
  expect(await CartIdStorage.getGuestCartId()).toBeUndefined();
  expect(await load()).toMatchObject({ status: true });
});

test('a basket that a sibling app has merged at its sign-in is not told as lost', async () => {
  const { store, signIn } = await startBasket();
  const told = jest.spyOn(AlertHelper, 'error').mockReset();
  await signIn();
  await LocalStorage.set(LocalStorageKeys.TOKEN, {
    access_token: 'G',
    user_type: 'guest',
    username: ANONYMOUS,
  });
  await StorageService.loadAccessTokenFromKeychain();
  await CartIdStorage.saveCartToLocalStorage('1', 'merged', false);
  await ask(store.dispatch, (onCallback) => CartActions.createCart({ onCallback }));
  expect(await CartIdStorage.getGuestCartId()).toBeUndefined();
  expect(told).not.toHaveBeenCalled();
});

test("a load gives up a guest's basket that the backend has forgotten since the merge failed", async () => {
  const { load, signIn } = await startBasket();
  await signIn();
  await CartIdStorage.saveCartToLocalStorage('1', 'forgotten', false);
  expect(await load()).toMatchObject({ status: true });
  expect(await CartIdStorage.getGuestCartId()).toBeUndefined();
});

test('of two fetches at once the newer one counts, also when it answers first, and both askers hear of it', async () => {
  const { sandbox, load, shown } = await startBasket({ isCustomer: true });
  const older = holdNext('answer', /\/carts\//);
  const asked = load();
  await older.held;
  await sandbox.call('POST', '/carts/fill', { customer: shopper.email, count: 1 });
  expect(await Promise.all([load(), asked])).toMatchObject([{ status: true }, { status: true }]);
  await older.letThrough();
  await new Promise(setImmediate);
  expect(await shown()).toEqual({ [dress]: 1 });
});

test.each([
  ['every basket is lost at once', [{ ...fetching, ...lost }], 2],
  [
    'a new basket comes without a code',
    [
      { ...fetching, ...lost },
      { ...create, status: 200 },
    ],
    2,
  ],
  [
    'no new basket can be made',
    [
      { ...fetching, ...lost },
      { ...create, status: 500 },
    ],
    1,
  ],
  ['the answer is empty', [{ ...fetching, status: 200 }], 0],
  [
    'the fault has no words',
    [{ ...fetching, status: 400, body: { errors: [{ type: 'NullPointerError' }] } }],
    0,
  ],
])('a load ends with an error and without a spinner when %s', async (_, rules, creations) => {
  const { store, sandbox, load } = await startBasket();
  await sandbox.forgetRequests();
  for (const rule of rules) await sandbox.answer(rule);
  expect(await load()).toMatchObject({ status: false });
  expect(store.getState().cart.loaders).toMatchObject({ cart: false, basketItems: false });
  expect(CartSelector.getCartError(store.getState())).not.toBe('');
  expect(await sandbox.requests('/carts$')).toHaveLength(creations);
});

test('a paid basket whose deletion gets no answer keeps back the next one for seconds only', async () => {
  const { store, add, ids, held } = await startBasket();
  await add(dress);
  const deletion = jest.spyOn(CartRepository, 'deleteCart').mockReturnValue(new Promise(() => {}));
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  store.dispatch(CartActions.deleteCart(ids()));
  const added = add(shoes);
  while (deletion.mock.calls.length === 0) await new Promise(setImmediate);
  await jest.advanceTimersByTimeAsync(10_000);
  jest.useRealTimers();
  expect(await added).toMatchObject({ success: true });
  expect(await held()).toEqual({ [shoes]: 1 });
  deletion.mockRestore();
});

test('after an order its basket is deleted, no other, and one new one is made', async () => {
  const { store, sandbox, add, ids, shown, held, carts } = await startBasket();
  await add(dress);
  await shown();
  store.dispatch(CartActions.deleteCart({ cartId: '7', guid: 'bought-now' }));
  expect(CartSelector.getUnitCount(store.getState())).toBe(1);
  while ((await sandbox.requests('carts/bought-now'))[0]?.status === undefined);
  expect(await held()).toEqual({ [dress]: 1 });
  store.dispatch(CartActions.deleteCart(ids()));
  expect(CartSelector.getUnitCount(store.getState())).toBe(0);
  await ask(store.dispatch, (onCallback) => CartActions.createCart({ onCallback }));
  expect(await shown()).toEqual({});
  expect(await carts()).toMatchObject([{ guid: (await CartIdStorage.getGuestCartId())?.guid }]);
});
