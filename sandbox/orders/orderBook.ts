import { cartBook } from '../cart/cartBook';
import { pointsEarned } from '../cart/pointsEarned';
import { findProduct } from '../catalogue/findProduct';
import { stockBook } from '../catalogue/stockBook';
import { giftCardBook } from '../giftCards/giftCardBook';
import { loyaltyAccounts } from '../loyalty';
import { newKey } from '../newKey';
import { addressBooks } from '../services/addresses';
import { wallets } from '../services/wallet';
import { slotBook } from '../shipping/slotBook';
import type { SandboxState } from '../state';
import { anonymous } from '../tokens';
import type { PlacedOrder } from './PlacedOrder';

/** All orders that were taken, oldest first. */
class OrderBook {
  readonly all: PlacedOrder[] = [];
  /** The points that each order has yet to hand over. */
  private readonly earning = new Map<PlacedOrder, number>();
  private lastCode = 1_300_000;

  constructor(private readonly state: SandboxState) {}

  /** An order has its number before it is paid; one that fails leaves a gap. */
  nextCode(): string {
    return String(++this.lastCode);
  }

  /** Its cart closes, and stock, slot, credit, gift cards and points are used up. */
  take(order: PlacedOrder): void {
    const { state } = this;
    const { owner, country, code, lines, handover } = order.cart;
    const { money, credit, loyalty } = order.bill;
    const carts = state.part(cartBook);
    carts.close(carts.find(owner, country, code, 'code'));
    this.all.push(order);
    this.keepAddress(order);

    const stock = state.part(stockBook);
    for (const line of lines)
      stock.set(line.code, stock.levelOf(findProduct(country, line.code)) - line.quantity);
    if (handover?.kind === 'home' && handover.slot) state.part(slotBook).keep(handover.slot);
    state.part(giftCardBook).settle(order);
    const amount = money.price(credit.taken).value;
    if (amount > 0)
      state
        .part(wallets)(owner, country)
        .unshift({ amount, order: order.code, at: order.placed, type: 'DEBIT' });
    const account = state.part(loyaltyAccounts)(owner);
    if (loyalty.redeemed > 0) account.pointsAvailable = loyalty.balance - loyalty.redeemed;
    // What an order earns cannot be spent before its goods have arrived.
    if (!account.okToAccrue) return;
    this.earning.set(order, pointsEarned(order.bill));
    account.pendingPoints = (account.pendingPoints ?? 0) + pointsEarned(order.bill);
  }

  /** The goods have arrived: the order's pending points join the balance, once. */
  releasePoints(order: PlacedOrder): void {
    const account = this.state.part(loyaltyAccounts)(order.cart.owner);
    const points = this.takePending(order, Number.POSITIVE_INFINITY);
    if (points > 0) account.pointsAvailable = (account.pointsAvailable ?? 0) + points;
  }

  /** Goods have come back: their points lapse, or leave the balance that they had joined. */
  revokePoints(order: PlacedOrder, points: number): void {
    if (!this.earning.has(order)) return;
    const account = this.state.part(loyaltyAccounts)(order.cart.owner);
    const released = points - this.takePending(order, points);
    account.pointsAvailable = Math.max((account.pointsAvailable ?? 0) - released, 0);
  }

  private takePending(order: PlacedOrder, most: number): number {
    const pending = this.earning.get(order);
    if (!pending) return 0;
    const account = this.state.part(loyaltyAccounts)(order.cart.owner);
    const points = Math.min(pending, most, account.pendingPoints ?? 0);
    this.earning.set(order, pending - points);
    account.pendingPoints = (account.pendingPoints ?? 0) - points;
    return points;
  }

  /** A guest's order goes to the account that is made from it, under the same e-mail address. */
  handTo(owner: string, guid: string): void {
    const order = this.all.find(({ cart, email }) => cart.guid === guid && email.toLowerCase() === owner);
    if (!order) return;
    Object.assign(order.cart, { owner });
    this.keepAddress(order);
  }

  /** An address that was typed for the order joins the customer's book. */
  private keepAddress({ cart: { owner, country, handover } }: PlacedOrder): void {
    if (owner === anonymous || handover?.kind !== 'home' || handover.address.id) return;
    const book = this.state.part(addressBooks)(owner, country);
    book.push({ ...handover.address, id: newKey(), isDefault: book.length === 0 });
  }
}

export const orderBook = (state: SandboxState) => new OrderBook(state);
