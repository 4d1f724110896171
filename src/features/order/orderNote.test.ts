import { startBasket } from '#/testing/startBasket';
import { plainGoods } from '../../../sandbox/cart/plainGoods';
import { errorBody } from '../../../sandbox/refusal';
import { ask } from '../ask';
import { UserActions } from '../user/UserActions';
import { orderNote } from './orderNote';

type Shop = Awaited<ReturnType<typeof startBasket>>;
/** The bank has told the backend yes. */
const order = ({ sandbox }: Shop) => sandbox.call('DELETE', '/carts');
const answerOnce = (status: number, body?: object) => (shop: Shop) =>
  shop.sandbox.answer({ path: '/carts', times: 1, status, body }).then(() => order(shop));

function writeBefore(shop: Shop, age: number): void {
  jest.spyOn(Date, 'now').mockReturnValueOnce(Date.now() - age);
  orderNote.write(shop.ids());
}
const minute = 60_000;

type Told = boolean | undefined;
test.each<[string, (shop: Shop) => Promise<unknown>, readonly [Told, Told]]>([
  ['has gone through', order, [true, false]],
  ['is still under way', async () => undefined, [undefined, undefined]],
  ['cannot be asked for at once', answerOnce(503), [undefined, true]],
  [
    'is asked for by a token that ran out',
    (shop) => shop.sandbox.expireTokens().then(() => order(shop)),
    [true, false],
  ],
  ['meets a firewall', answerOnce(400, { message: 'Bad request' }), [undefined, true]],
  ['is in a basket that cannot be read', answerOnce(400, errorBody('CartError', 'No')), [undefined, true]],
  ['was told of', async (shop) => [orderNote.remove(), await order(shop)], [false, false]],
  ['was sent again since', async (shop) => [orderNote.write(shop.ids()), await order(shop)], [false, false]],
  ['is of a guest who is a customer by now', async (shop) => shop.signIn(), [false, false]],
  [
    'is of a shopper who has left',
    async (shop) => {
      await ask(shop.store.dispatch, (callback) => UserActions.logoutUser({ callback }));
      await order(shop);
    },
    [false, false],
  ],
])('two questions after an order that was cut off and %s', async (_, happens, told) => {
  const shop = await startBasket();
  await shop.add(plainGoods('orvellaae', 1)[0]);
  await shop.basketAtRest();
  writeBefore(shop, minute);
  await happens(shop);
  expect([await orderNote.hasBecomeOrder(), await orderNote.hasBecomeOrder()]).toEqual(told);
});

test('a basket that is gone after days is no order', async () => {
  const shop = await startBasket();
  writeBefore(shop, 2 * 24 * 60 * minute);
  await order(shop);
  expect(await orderNote.hasBecomeOrder()).toBe(false);
});
