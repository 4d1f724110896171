import { CartUtils } from '#/features/cart/CartUtils';
import { deliverySpeed } from '#/features/shipping/models/deliverySpeed';
import type { OrderSubTotalSummary as Row } from '#/models/OrderSubTotalSummary';
import type { Price } from '#/models/Price';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { sumOfAmounts } from '#/utils/sumOfAmounts';
import { pageOf, type ShippingRecord } from '../record/ShippingRecord';
import { pickedSlot, type SlotPick } from '../slots/slotRules';

export interface Summary {
  readonly rows: readonly Row[];
  readonly total: number;
}

/** A copy that tells of same-day delivery while that is chosen. The stored record always keeps the standard. */
export function atChosenSpeed(record: ShippingRecord, sameDayCost?: Price): ShippingRecord {
  if (!sameDayCost) return record;
  const copy = ObjectMapper.copy(record);
  const page = pageOf(copy);
  page.selectedDeliverySpeed = deliverySpeed.SDD;
  page.sameDayDeliveryCost = sameDayCost;
  if (page.cart?.deliveryMode) {
    page.cart.deliveryMode.code = 'sameday-shipping';
    page.cart.deliveryMode.deliveryCost = sameDayCost;
  }
  return copy;
}

export function collectionSummary(record: ShippingRecord): Summary | undefined {
  const { cart } = record;
  if (!cart) return undefined;
  return {
    rows: pageOf(record).orderSubTotalSummaryShipping(false, '', true),
    total: cart.subTotal
      ? sumOfAmounts([cart.subTotal.value, -record.getVouchersAmount()])
      : cart.totalPrice.value,
  };
}

interface HomeChoice {
  readonly estimate: string;
  readonly pick: SlotPick;
  readonly sameDayCost?: Price;
}

/** Worked out anew from what is chosen now, so no charge outlives its slot or speed. */
export function homeSummary(
  record: ShippingRecord,
  { estimate, pick, sameDayCost }: HomeChoice,
): Summary | undefined {
  const page = ObjectMapper.copy(pageOf(atChosenSpeed(record, sameDayCost)));
  const { cart } = page;
  if (!cart) return undefined;
  const plainTotal = sumOfAmounts([cart.totalPrice.value, sameDayCost?.value ?? 0]);
  if (!record.isHaveVprt)
    return { rows: page.orderSubTotalSummaryShipping(true, estimate), total: plainTotal };

  // "Buy now" keeps the answer about slots beside its page.
  page.homeDeliveryData = record.homeDeliveryData;
  page.tvgVPRTDeliveryData = record.tvgVPRTDeliveryData;
  const delivery = page.tvgDeliveryData;
  const rows = page.orderSubTotalSummaryShipping(true, estimate);
  const { day, window } = pickedSlot(delivery.days, pick);
  if (day && window && !delivery.needsNoSlot)
    rows.push(
      ...CartUtils.orderSummeryForSelectedSlot(
        Object.assign(ObjectMapper.copy(day), { slot: window }),
        delivery,
      ),
    );
  if (!cart.subTotal) return { rows, total: plainTotal };
  const charges = [page.homeDeliveryCost()?.value ?? 0, ...rows.map(({ costValue }) => costValue)];
  return { rows, total: sumOfAmounts([cart.subTotal.value, -record.getVouchersAmount(), ...charges]) };
}
