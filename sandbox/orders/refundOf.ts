import { cash } from '../payment/Payment';
import { sum } from '../sum';
import type { LineChange } from './Fate';
import type { PlacedOrder } from './PlacedOrder';

type Changes = readonly (readonly [place: number, change: LineChange])[];

/**
 * What comes back for these lines, in coins: their share of what the goods were paid with, and the delivery
 * when all is cancelled. The gateway pays back no more than it took; the rest becomes credit.
 */
export function refundOf({ bill, cart }: PlacedOrder, changes: Changes) {
  const { groups, goods, subTotal, vouchers, cardDiscount, deliveryCost, paymentCost, total } = bill;
  const paid = subTotal - cardDiscount - sum(vouchers, ({ taken }) => taken);
  const worthOf = (lines: Changes) =>
    goods &&
    Math.round((sum(lines, ([place]) => sum(groups[place].shares, (it) => it.total)) * paid) / goods);
  const cancelled = changes.filter(([, change]) => change.startsWith('C'));
  const isUndone = cancelled.length === groups.length;
  const isSentBack = changes.length === groups.length && !isUndone;
  const delivery = isUndone ? deliveryCost : 0;

  const isCash = cart.payment?.mode === cash;
  // Cash that was never handed over is not paid back.
  const unpaid = isCash ? Math.min(worthOf(cancelled) + delivery, total - paymentCost) : 0;
  const amount = worthOf(changes) + delivery - unpaid;
  return {
    amount,
    toCredit: isCash ? amount : Math.max(amount - total, 0),
    keptDelivery: isSentBack ? deliveryCost : 0,
    keptCashFee: isSentBack ? paymentCost : 0,
  };
}
