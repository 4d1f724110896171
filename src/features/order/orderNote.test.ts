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

test.each<[string, (shop: Shop) => Promise<unknown>, readonly [boolean, boolean]]>([
  ['has gone through', order, [true, false]],
  ['was not confirmed', async () => undefined, [false, false]],
  ['cannot be asked for at once', answerOnce(503), [false, true]],
  [
    'is asked for by a token that ran out',
    (shop) => shop.sandbox.expireTokens().then(() => order(shop)),
    [true, false],
  ],
  ['meets a firewall', answerOnce(400, { message: 'Bad request' }), [false, true]],
  ['is in a basket that cannot be read', answerOnce(400, errorBody('CartError', 'No')), [false, true]],
  ['was told of', async (shop) => [orderNote.remove(), await order(shop)], [false, false]],
  ['is of a guest who is a customer by now', async (shop) => shop.signIn(), [false, false]],
  [
    'is of a shopper who has left',
    async (shop) => {
      await ask(shop.store.dispatch, (callback) => UserActions.logoutUser({ callback }));
      await order(shop);
    },
    [false, false],
  ],
])('two starts after an order that was cut off and %s', async (_, happens, told) => {
  const shop = await startBasket();
  await shop.add(plainGoods('orvellaae', 1)[0]);
  await shop.basketAtRest();
  orderNote.write(shop.ids());
  await happens(shop);
  expect([await orderNote.hasBecomeOrder(), await orderNote.hasBecomeOrder()]).toEqual(told);
});

test('a basket that is gone after days is no order', async () => {
  const shop = await startBasket();
  jest.spyOn(Date, 'now').mockReturnValueOnce(Date.now() - 2 * 24 * 60 * 60 * 1000);
  orderNote.write(shop.ids());
  await order(shop);
  expect(await orderNote.hasBecomeOrder()).toBe(false);
});
