import type { FastifyRequest } from 'fastify';
import type { SandboxState } from '../state';
import { originOf } from '../storefront';
import { type Fate, fateOf, lineStatus } from './Fate';
import { orderAnswer } from './orderAnswer';
import type { PlacedOrder } from './PlacedOrder';
import { cancelReasons, reasonsAnswer, returnReasons } from './reasons';
import { refundOf } from './refundOf';
import { standingOf } from './standingOf';

const linesInParcel = 3;

function refundAnswer(order: PlacedOrder, { changes }: Fate) {
  const { amount, toCredit, keptDelivery, keptCashFee } = refundOf(order, [...changes]);
  if (amount === 0) return undefined;
  const { price } = order.bill.money;
  return {
    totalRefundAmount: price(amount),
    pgRefundMode: order.cart.payment?.mode,
    pgRefundAmount: price(amount - toCredit),
    myCreditAmount: price(toCredit),
    chargedDelivery: price(keptDelivery),
    codNonRefundAmount: price(keptCashFee),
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
    cancelEligible: has('CE'),
    returnsEligible: has('RE'),
    cancelReasonCodes: reasonsAnswer(cancelReasons, language),
    reasonCodes: reasonsAnswer(returnReasons, language),
    refundData: refundAnswer(order, fate),
  };
}
