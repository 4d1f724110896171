/*
 * Follows money across gift cards, the shopping basket, orders and the wallet, with the real store
 * running against the sandbox. `startShopping` puts one product in the shopping basket and adds
 * helpers that take either basket up to payment. A gift card purchase travels under ids of its
 * own, so the tests can pay for it, or leave it unpaid, and then check that the shopping basket is
 * as it was. Balances are compared with the amount that `checkOut` read before the order was
 * placed.
 */
import { startBasket } from '#/testing/startBasket';
import type { JsonRecord } from '#/utils/ObjectMapper';
import type { GiftCard } from '../../../sandbox/cart/offers';
import { plainGoods } from '../../../sandbox/cart/plainGoods';
import { ask } from '../ask';
import { CartActions } from '../cart/CartActions';
import { CartSelector } from '../cart/CartSelector';
import { CartService } from '../cart/CartService';
import { OrderActions } from '../order/OrderActions';
import { OrderSelector } from '../order/OrderSelector';
import { UserActions } from '../user/UserActions';
import { UserSelector } from '../user/UserSelector';
import { GiftCardActions } from './GiftCardActions';
import { GiftCardSelector } from './GiftCardSelector';

const [product] = plainGoods('orvellaae', 1);
const sender = { firstName: 'Omar Nasser', email: 'omar@example.com', cellphone: '+971501234567' };
const recipient = { recipientName: 'Maya Haddad', recipientEmail: 'maya@example.com', message: '' };
const savedCard = { paymentInfoId: '9002', cvvNumber: '737' };

/** A shopper with one product in the shopping basket. */
async function startShopping(isCustomer: boolean) {
  const shop = await startBasket({ isCustomer });
  const { dispatch, getState } = shop.store;
  await shop.add(product);
  await shop.basketAtRest();

  type Ids = ReturnType<typeof shop.ids>;
  // Serves both baskets: the gift cards are billed to the sender, the shopping basket to the
  // shipping address.
  const bill = (ids: Ids, address: JsonRecord) =>
    ask(dispatch, (onCallback) => CartActions.getBillingDetails({ ...ids, address, onCallback }));
  return {
    ...shop,
    /** Up to the payment step. */
    async chooseGiftCard(dirhams: number): Promise<Ids> {
      // `initialCard` is true below, so each call starts a basket with this card alone, whatever
      // an earlier call left behind.
      const data = { ...recipient, productCode: `egift-${dirhams}`, skinCode: 'Default', quantity: 1 };
      await ask(dispatch, (callback) => GiftCardActions.addGiftCard({ data, initialCard: true, callback }));
      const cartId = GiftCardSelector.giftCardCart(getState())?.cartId ?? '';
      expect(await bill({ cartId, guid: cartId }, sender)).toMatchObject({ status: true });
      // The gift card basket goes by its `cartId` in both places, while the shopping basket takes
      // its pair from `shop.ids()`.
      return { cartId, guid: cartId };
    },
    /** The shopping basket, up to the payment step. Gives what is due. */
    async checkOut(): Promise<number> {
      // Comes first because the address for the bill is read from the shipping details that this
      // stores.
      await ask(dispatch, (onCallback) => CartActions.getShippingDetails({ ...shop.ids(), onCallback }));
      const { shippingAddress } = getState().cart.shipping as { shippingAddress: JsonRecord[] };
      await bill(shop.ids(), shippingAddress[0]);
      // A missing total becomes `NaN`, which fails the later comparison of balances, where a 0
      // would look like a free order.
      return CartSelector.getBillingDetails(getState())?.cart?.totalPrice.value ?? Number.NaN;
    },
    // `card` is spread last, so its fields join the order or override it. Left out, no saved card
    // is sent, as when a gift card or credit is to pay.
    pay: (ids: Ids, card = {}) =>
      ask(dispatch, (onCallback) =>
        OrderActions.placeOrder({
          ...ids,
          paymentMode: 'CREDIT_CARD',
          notifDeviceId: '',
          appliedVouchers: [],
          onCallback,
          ...card,
        }),
      ),
  };
}

test('a card bought at the second try pays for the untouched shopping basket, and keeps the rest', async () => {
  const { store, sandbox, ids, shown, held, chooseGiftCard, checkOut, pay } = await startShopping(true);
  // The sandbox lists its cards with the newest at the end.
  const newestCard = async () => (await sandbox.call<GiftCard[]>('GET', '/gift-cards')).at(-1) as GiftCard;
  const before = await newestCard();
  const purchase = await chooseGiftCard(1000);
  expect(await pay(purchase, { ...savedCard, cvvNumber: '000' })).toMatchObject({ status: false });
  // The refused payment has issued no card, so the newest is still the one from before.
  expect(await newestCard()).toEqual(before);
  // The same ids are used again: a refusal leaves the purchase open for a second try.
  expect(await pay(purchase, savedCard)).toMatchObject({ status: true });
  expect([await shown(), await held()]).toEqual([{ [product]: 1 }, { [product]: 1 }]);

  // Read before the gift card is applied, so that `due` is the full price to be taken from it.
  const due = await checkOut();
  // Read only after the paid purchase, when the newest card is the one just bought.
  const { number: cardNumber, pin } = await newestCard();
  await ask(store.dispatch, (onCallback) =>
    CartActions.applyGiftCards({ ...ids(), data: { cardNumber, pin }, onCallback }),
  );
  expect(await pay(ids())).toMatchObject({ status: true });
  // A `due` of 120, say, would leave 880 on the card. The comparison is approximate because the
  // amounts are fractional numbers.
  expect((await newestCard()).balance).toBeCloseTo(1000 - due);
});

test('unpaid gift cards never become the shopping basket, at sign-in or at sign-out', async () => {
  const { store, signIn, load, shown, held, chooseGiftCard } = await startShopping(false);
  // One purchase is left unpaid as a guest and one as a customer, so that signing in and loading
  // the basket both have a chance to pick up the wrong one.
  await chooseGiftCard(50);
  await signIn();
  await chooseGiftCard(100);
  await load();
  expect([await shown(), await held()]).toEqual([{ [product]: 1 }, { [product]: 1 }]);

  await ask(store.dispatch, (callback) => UserActions.logoutUser({ callback }));
  expect(GiftCardSelector.giftCardCart(store.getState())).toBeUndefined();
  // Signing out empties the view, and the product is back after the next sign-in, so it was kept
  // for the customer and not lost.
  expect(await shown()).toEqual({});
  await signIn();
  await load();
  expect(await shown()).toEqual({ [product]: 1 });
});

test('credit that an order spends leaves the balance and heads the statement', async () => {
  const { store, until, ids, checkOut, pay } = await startShopping(true);
  const due = await checkOut();
  // Has to precede the payment, which sends no card and so leaves the credit to cover the order.
  await CartService.selectWallet({ ...ids(), walletSelected: true });
  await pay(ids());

  store.dispatch(UserActions.fetchWallet());
  // `fetchWallet` is dispatched without a callback, so the test waits for the history to appear in
  // the store.
  await until(UserSelector.getTransactionHistory);
  const state = store.getState();
  // The shopper starts with a credit of 200, so an order of 120 would leave 80.
  expect(UserSelector.getWallet(state)?.creditBalance).toBeCloseTo(200 - due);
  // The first entry of the first group must be the order just placed, with the full amount as a
  // debit.
  expect(
    UserSelector.getTransactionHistory(state)?.walletTransactions[0].walletTransactions[0],
  ).toMatchObject({
    order: OrderSelector.orderData(state)?.order.code,
    transactionType: 'DEBIT',
    amount: { value: due },
  });
});
