import { billOf } from '../cart/billOf';
import { cartBook } from '../cart/cartBook';
import { plainGoods } from '../cart/plainGoods';
import { findProduct } from '../catalogue/findProduct';
import { stockBook } from '../catalogue/stockBook';
import { shopper } from '../customers';
import { loyaltyAccounts } from '../loyalty';
import { cash } from '../payment/Payment';
import { creditOf } from '../services/wallet';
import { SandboxState } from '../state';
import { advanceOrder } from './advanceOrder';
import { fateOf, type LineChange, lastStep } from './Fate';
import { orderBook } from './orderBook';
import type { PlacedOrder } from './PlacedOrder';

/** An order of two lines, with what the shop and the customer had before it. */
function ordered(mode: string, usesCredit: boolean) {
  const state = new SandboxState();
  const cart = state.part(cartBook).open(shopper.email, 'ae');
  cart.lines = plainGoods('orvellaae', 2).map((code) => ({ code, quantity: 4 }));
  cart.payment = { mode, usesCredit };
  const books = () => {
    const { pointsAvailable, pendingPoints } = state.part(loyaltyAccounts)(shopper.email);
    const stock = cart.lines.map(({ code }) => state.part(stockBook).levelOf(findProduct('ae', code)));
    return { credit: creditOf(cart, state), stock, pointsAvailable, pendingPoints };
  };
  const before = books();
  const order = {
    code: '1',
    storefront: { site: 'orvellaae' },
    cart,
    bill: billOf(cart, state),
  } as PlacedOrder;
  state.part(orderBook).take(order);
  const advance = () => advanceOrder(order, state);
  function settle(place: number, change: LineChange): void {
    fateOf(order, state).changes.set(place, change);
    advance();
  }
  return { order, before, books, advance, settle };
}

test.each([
  ['CREDIT_CARD', true],
  [cash, true],
  [cash, false],
])('an order by %s (with credit: %s), cancelled line by line, leaves all as it was', (mode, usesCredit) => {
  const { before, books, advance, settle } = ordered(mode, usesCredit);
  expect(books()).not.toEqual(before);
  settle(0, 'CI');
  settle(1, 'CI');
  advance();
  expect(books()).toEqual(before);
});

test('cash for returned goods comes back as credit, and their points leave the balance', () => {
  const { order, before, books, advance, settle } = ordered(cash, false);
  for (let step = 0; step < lastStep; step++) advance();
  expect(books().pointsAvailable).toBeGreaterThan(before.pointsAvailable ?? 0);
  settle(0, 'RI');
  expect(books().stock).toEqual([before.stock[0], before.stock[1] - 4]);
  settle(1, 'RI');
  expect(books()).toEqual({ ...before, credit: before.credit + order.bill.subTotal / 100 });
});
