import { NetworkActions } from '#/events/NetworkActions';
import { holdNext } from '#/testing/connectPhone';
import { startBasket } from '#/testing/startBasket';
import type { AnswerRule } from '../../../sandbox/answerRules';
import { plainGoods } from '../../../sandbox/cart/plainGoods';
import { ask } from '../ask';
import { CartActions } from './CartActions';
import type { CartIds } from './CartRequests';
import { CartService } from './CartService';

const [dress, shoes] = plainGoods('orvellaae', 2);
type Shop = Awaited<ReturnType<typeof startBasket>>;

const lost = { loseAnswer: true };
const neverSent = { drop: true };
const addition = { method: 'POST', path: '/(entries|addProductsToCart|addAllentries)', times: 1 };
const reading = { method: 'GET', path: '/carts/', times: 1 };

test.each<[string, (shop: Shop) => Promise<unknown>, unknown]>([
  ['a product', ({ add }) => add(dress), { success: true }],
  [
    'a set',
    ({ store, ids }) =>
      ask(store.dispatch, (callback) =>
        CartActions.addProductsToCart({
          ...ids(),
          productsData: { addToCartProductData: [{ productCode: dress, quantity: 1 }] },
          callback,
        }),
      ),
    undefined,
  ],
  [
    'a collection',
    ({ ids }) =>
      CartService.addAllReferenceProducts({
        ...ids(),
        requestData: { sourceProduct: shoes, addToCartProductList: [dress] },
      }),
    { statusCode: 'SUCCESS' },
  ],
])('%s that is in the basket has been added, though the answer was lost', async (_, add, told) => {
  const shop = await startBasket();
  await shop.sandbox.answer({ ...addition, ...lost });
  expect(await add(shop)).toEqual(told);
  expect(await shop.held()).toEqual({ [dress]: 1 });
});

const busy = { status: 503, body: {} };

test.each<[string, Partial<AnswerRule>, boolean]>([
  ['with the line, once that is back', neverSent, true],
  ['with the line, as the phone has noticed, once that is back', neverSent, false],
  ['by a server that starts anew, once it takes calls', busy, true],
])('so has one whose answer was lost %s', async (_, meanwhile, isConnected) => {
  const { store, sandbox, add, held } = await startBasket();
  await sandbox.answer({ ...addition, ...lost });
  await sandbox.answer({ ...reading, ...meanwhile });
  const call = holdNext('call', /\/entries/);
  const added = add(dress);
  await call.held;
  store.dispatch(NetworkActions.networkChange({ isConnected }));
  await call.letThrough();
  setTimeout(() => store.dispatch(NetworkActions.networkChange({ isConnected: true })), 500);
  expect(await added).toEqual({ success: true });
  expect(await held()).toEqual({ [dress]: 1 });
});

test('a shop that takes no more calls is asked for the basket once, and the next lost answer is made up for', async () => {
  const { sandbox, add, held, basketAtRest } = await startBasket();
  await sandbox.answer({ path: '/carts/', ...busy });
  await sandbox.forgetRequests();
  expect(await add(dress)).toMatchObject({ success: false });
  await basketAtRest();
  expect(await sandbox.requests('/carts/')).toMatchObject([{ method: 'POST' }, { method: 'GET' }]);

  await sandbox.answerAsUsual();
  await sandbox.answer({ ...addition, ...lost });
  expect(await add(dress)).toEqual({ success: true });
  expect(await held()).toEqual({ [dress]: 1 });
});

const shortly = ({ cartId: code, guid }: CartIds) => ({ body: { code, guid, totalUnitCount: 1 } });
const barely = (ids: CartIds) => ({
  body: { ...shortly(ids).body, entries: [{ product: { code: dress } }] },
});

test.each<[string, boolean, Partial<AnswerRule>, ((ids: CartIds) => Partial<AnswerRule>) | undefined]>([
  ['was lost', true, lost, undefined],
  ['was lost, after one that named no lines', true, lost, shortly],
  ['never came', false, neverSent, undefined],
  ['never came, after one that named no lines', false, neverSent, shortly],
  ['was lost, after one that told little of the lines', true, lost, barely],
  ['never came, after one that told little of the lines', false, neverSent, barely],
  ['never came, while the first piece was not known to be there', false, neverSent, () => neverSent],
])('one more piece whose answer %s: added %s', async (_, success, fault, reload) => {
  const { sandbox, ids, add, held, basketAtRest } = await startBasket();
  if (reload) await sandbox.answer({ ...reading, ...reload(ids()) });
  await add(dress);
  await basketAtRest();
  await sandbox.answer({ ...addition, ...fault });
  expect(await add(dress)).toMatchObject({ success });
  expect(await held()).toEqual({ [dress]: success ? 2 : 1 });
});

test('one that never came is not taken for the same product, added elsewhere meanwhile', async () => {
  const { sandbox, add, held } = await startBasket();
  const call = holdNext('call', /\/entries/);
  const first = add(dress);
  await call.held;
  expect(await add(dress)).toMatchObject({ success: true });
  await sandbox.answer({ ...addition, ...neverSent });
  await call.letThrough();
  expect(await first).toMatchObject({ success: false });
  expect(await held()).toEqual({ [dress]: 1 });
});
