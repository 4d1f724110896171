/*
 * Runs the basket's changes against a sandbox backend and compares the basket that results.
 * Overlaps are made on purpose: `holdNext` stops a matching call or its answer until `letThrough`,
 * while another change is started. The cases rest on changes taking turns and finding their line
 * afresh in the backend's cart.
 */
import { holdNext } from '#/testing/connectPhone';
import { startBasket } from '#/testing/startBasket';
import { plainGoods } from '../../../sandbox/cart/plainGoods';
import { ask } from '../ask';
import { BasketLines } from './BasketLines';
import { CartActions } from './CartActions';
import { CartSelector } from './CartSelector';
import { CartService } from './CartService';

const [first, second, third] = plainGoods('orvellaae', 3);

/**
 * The sandbox is filled behind the store's back, so `load` has to follow before the store knows
 * the three lines.
 */
async function startWithThree() {
  const basket = await startBasket();
  await basket.sandbox.call('POST', '/carts/fill', { count: 3 });
  await basket.load();
  return basket;
}

test('two quick removals take the two products that were meant, and one tapped twice goes once', async () => {
  const { store, shown } = await startWithThree();
  // All three start before any has ended. The last finds no line for its product when its turn
  // comes, and so gives undefined.
  const removed = await Promise.all([first, second, second].map((code) => BasketLines.remove(store, code)));
  expect(removed.map((entry) => entry?.productCode)).toEqual([first, second, undefined]);
  expect(await shown()).toEqual({ [third]: 1 });
});

test('a product that is put back while its removal is under way stays', async () => {
  const { store, add, shown, held } = await startWithThree();
  const call = holdNext('call', /\/entries\//);
  const removal = BasketLines.remove(store, first);
  const addition = add(first);
  await call.letThrough();
  expect(await addition).toMatchObject({ success: true });
  await removal;
  // Had the addition landed before the deletion, the whole line would have gone, and `first` would
  // be missing here.
  expect(await shown()).toEqual({ [first]: 1, [second]: 1, [third]: 1 });
  expect(await held()).toEqual(await shown());
});

test('what is added right after a line was counted is not counted with it', async () => {
  const { store, add, sandbox } = await startWithThree();
  await sandbox.call('POST', '/carts/fill', { lines: [{ code: first, quantity: 2 }] }); // by another phone
  const call = holdNext('call', /\/carts\//);
  const count = BasketLines.count(store, first, 0);
  const addition = add(first);
  await call.letThrough();
  // One piece from the start and two from the other phone make three; with the later addition it
  // would be four.
  expect(await count).toBe(3);
  expect(await addition).toMatchObject({ success: true });
});

test('of a line with two cards each can be removed by itself', async () => {
  const { store, shown } = await startWithThree();
  await BasketLines.setQuantity(store, first, 3);
  // The line holds 3 and the card 1, so the quantity is set to 2. The next removal takes 2 of 2,
  // which deletes the line.
  await BasketLines.remove(store, first, 0, 1);
  expect(await shown()).toEqual({ [first]: 2, [second]: 1, [third]: 1 });
  await BasketLines.remove(store, first, 0, 2);
  expect(await shown()).toEqual({ [second]: 1, [third]: 1 });
});

test('a line that was removed elsewhere does not mislead the next change', async () => {
  const { store, ids, shown } = await startWithThree();
  // Goes past `BasketLines`, so the store still lists the removed line. Its old number for
  // `second` would now point at `third`.
  await CartService.deleteProductFromCart({ ...ids(), entryNumber: 0 });
  await BasketLines.setQuantity(store, second, 4);
  expect(await shown()).toEqual({ [second]: 4, [third]: 1 });
});

test('a refused quantity fails with the reason, and the basket learns the stock', async () => {
  const { store, sandbox } = await startWithThree();
  await sandbox.call('POST', '/stock', { code: first, level: 2 });
  await expect(BasketLines.setQuantity(store, first, 3)).rejects.toThrow('Stock not available');
  // The reload also runs after a failed change, which is how the new stock level gets into the
  // store.
  expect(CartSelector.getBasketData(store.getState())?.entries[0].totalStockWithQuantity).toBe(2);
});

test('a promo code whose answer is late does not bring back a line that was removed meanwhile', async () => {
  const { store, ids, shown } = await startWithThree();
  // Holds the answer, not the call, so that the removal is asked for while the promo code is still
  // pending.
  const answer = holdNext('answer', /\/vouchers/);
  const applied = ask(store.dispatch, (onCallback) =>
    CartActions.applyVouchers({ ...ids(), voucherId: 'SAVE10', onCallback }),
  );
  const removal = BasketLines.remove(store, first);
  await answer.letThrough();
  await Promise.all([applied, removal]);
  expect(await shown()).toEqual({ [second]: 1, [third]: 1 });
});
