import { pointsEarned } from '../cart/pointsEarned';
import { stockBook } from '../catalogue/stockBook';
import { wallets } from '../services/wallet';
import type { SandboxState } from '../state';
import { sum } from '../sum';
import { type Fate, fateOf, lastStep } from './Fate';
import { orderBook } from './orderBook';
import type { PlacedOrder } from './PlacedOrder';
import { refundOf } from './refundOf';

/** What the lines that are cancelled or back for good have given and cost the customer so far. */
function settled(order: PlacedOrder, { changes }: Fate) {
  const { groups, goods } = order.bill;
  const done = [...changes].filter(([, change]) => !change.endsWith('I'));
  const worth = sum(done, ([place]) => sum(groups[place].shares, ({ total }) => total));
  return {
    credit: refundOf(order, done).toCredit,
    points: Math.round((pointsEarned(order.bill) * worth) / goods),
  };
}

/** The goods go back on the shelf, credit is paid out, and the points that they were to earn lapse. */
function takeBack(order: PlacedOrder, places: readonly number[], state: SandboxState): void {
  const { cart, bill } = order;
  const fate = fateOf(order, state);
  const stock = state.part(stockBook);
  const before = settled(order, fate);
  for (const place of places) {
    fate.changes.set(place, fate.changes.get(place) === 'CI' ? 'C' : 'R');
    for (const { line, found, quantity } of bill.groups[place].shares)
      stock.set(line.code, stock.levelOf(found) + quantity);
  }
  const after = settled(order, fate);

  const amount = bill.money.price(after.credit - before.credit).value;
  if (amount > 0)
    state
      .part(wallets)(cart.owner, cart.country)
      .unshift({ amount, order: order.code, at: new Date(), type: 'CREDIT' });
  state.part(orderBook).revokePoints(order, after.points - before.points);
}

/** One step: the bank answers; or what was asked to be cancelled or returned is; or the goods travel on. */
export function advanceOrder(order: PlacedOrder, state: SandboxState): void {
  const fate = fateOf(order, state);
  const asked = [...fate.changes].flatMap(([place, change]) => (change.endsWith('I') ? place : []));
  if (order.status === 'ON_VALIDATION') order.status = 'CREATED';
  else if (asked.length > 0) takeBack(order, asked, state);
  else fate.step = Math.min(fate.step + 1, lastStep);
  if (fate.step === lastStep) state.part(orderBook).releasePoints(order);
}
