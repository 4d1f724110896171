import type { FastifyRequest } from 'fastify';
import { sum } from '../cart/billOf';
import { cash } from '../payment/Payment';
import type { SandboxState } from '../state';
import { originOf } from '../storefront';
import { type Fate, fateOf, lineStatus } from './Fate';
import { orderAnswer } from './orderAnswer';
import type { PlacedOrder } from './PlacedOrder';
import { cancelReasons, reasonsAnswer, returnReasons } from './reasons';
import { standingOf } from './standingOf';

const linesInParcel = 3;

/** Each line's share of what the goods were paid with; the delivery only when all is cancelled. */
function refundOf(order: PlacedOrder, { changes }: Fate) {
  const { groups, goods, subTotal, vouchers, cardDiscount, deliveryCost, paymentCost, money } = order.bill;
  const mode = order.cart.payment?.mode;
  // Cash that was never handed over is not paid back.
  const refunded = [...changes].filter(([, change]) => mode !== cash || change.startsWith('R'));
  if (refunded.length === 0) return undefined;
  const worth = sum(refunded, ([place]) => sum(groups[place].shares, ({ total }) => total));
  const paid = subTotal - cardDiscount - sum(vouchers, ({ taken }) => taken);
  const isAll = refunded.length === groups.length;
  const isUndone = isAll && refunded.every(([, change]) => change.startsWith('C'));
  const amount = Math.round((worth * paid) / goods) + (isUndone ? deliveryCost : 0);
  const byGateway = mode === cash ? 0 : Math.min(amount, order.bill.total);
  return {
    totalRefundAmount: money.price(amount),
    pgRefundMode: mode,
    pgRefundAmount: money.price(byGateway),
    myCreditAmount: money.price(amount - byGateway),
    chargedDelivery: money.price(isAll && !isUndone ? deliveryCost : 0),
    codNonRefundAmount: money.price(isAll ? paymentCost : 0),
  };
}

/** An order with all that has happened to it. */
export function detailsAnswer(order: PlacedOrder, request: FastifyRequest, state: SandboxState) {
  const { language } = request.call;
  const fate = fateOf(order, state);
  const standing = standingOf(order, language, state);
  const placed = orderAnswer(order, request, state);
  const entries = placed.entries.map((entry, place) => {
    const code = lineStatus(order, fate, place);
    return { ...entry, status: code && { code } };
  });

  const sent = placed.entries
    .filter((_, place) => fate.step >= 2 && !fate.changes.get(place)?.startsWith('C'))
    .flatMap((entry) => ('entries' in entry ? entry.entries : [entry]));
  const isByCourier = !placed.clickCollect;
  const consignments = Array.from(
    { length: isByCourier ? Math.ceil(sent.length / linesInParcel) : 0 },
    (_, parcel) => {
      const trackingID = `TX${order.code}${parcel + 1}`;
      return {
        code: `${order.code}-${parcel + 1}`,
        ...standing,
        trackingID,
        trackingURL: `${originOf(request)}/courier/${trackingID}?language=${language}`,
        entries: sent
          .slice(parcel * linesInParcel, (parcel + 1) * linesInParcel)
          .map(({ product, quantity }) => ({ quantity, shippedQuantity: quantity, orderEntry: { product } })),
      };
    },
  );

  const has = (code: string) => entries.some(({ status }) => status && status.code === code);
  return {
    ...placed,
    ...standing,
    entries,
    consignments,
    regionDeliveryEstimate: '',
    pincodeDeliveryEstimate: '',
    cancelEligible: has('CE'),
    returnsEligible: has('RE'),
    cancelReasonCodes: reasonsAnswer(cancelReasons, language),
    reasonCodes: reasonsAnswer(returnReasons, language),
    refundData: refundOf(order, fate),
  };
}
