import { Price } from '#/models/Price';
import { flag, many, maybe, model, required, settable, text } from '#/utils/model';
import { DeliveryMainSlot } from './DeliveryMainSlot';
import type { DeliverySlot } from './DeliverySlot';
import { ReservedSlot } from './ReservedSlot';

/** Stands among the brands' codes for everything that needs no slot. */
const standardCostKey = 'NON_RBT_STANDARD_COST';

export class DeliveryCost extends model('DeliveryCost', {
  key: text('key'),
  value: maybe(() => Price, 'value'),
}) {}

export class DeliveryEnabled extends model('DeliveryEnabled', {
  key: required(text('key')),
  value: required(flag('value')),
}) {}

/** What delivering a basket costs, and the days on offer for its large items. */
export class Delivery extends model('Delivery', {
  expressDeliveryLegendMessage: text('expressDeliveryLegendMessage'),
  expressDeliveryMessage: text('expressDeliveryMessage'),
  monthStartDate: text('monthStartDate'),
  nextMonthEndDate: text('nextMonthEndDate'),
  normalDeliveryLegendMessage: text('normalDeliveryLegendMessage'),
  normalDeliveryMessage: text('normalDeliveryMessage'),
  deliverySlots: many(
    () => DeliveryMainSlot,
    'deliverySlots',
    () => [new DeliveryMainSlot()],
  ),
  customerReservedSlot: settable(many(() => ReservedSlot, 'customerReservedSlot')),
  expressDeliveryCost: many(() => DeliveryCost, 'expressDeliveryCost'),
  normalDeliveryCost: many(() => DeliveryCost, 'normalDeliveryCost'),
  expressDeliveryEnabled: many(() => DeliveryEnabled, 'expressDeliveryEnabled'),
  liteAssemblyRequired: flag('liteAssemblyRequired'),
  /** No slot is chosen: a courier brings the items. */
  courierDelivery: flag('courierDelivery'),
  /** No slot is chosen: the date is arranged later. */
  isReschedule: flag('isReschedule'),
  rescheduleMessage: text('rescheduleMessage'),
  courierDeliveryMessage: text('courierDeliveryMessage'),
}) {
  /** The brand whose items are scheduled. */
  get getVprtConcept(): string {
    return this.expressDeliveryCost[0]?.key ?? '';
  }
  /** The key of that brand's charges. Not every basket has an express cost to name it. */
  get chargedBrand(): string {
    return this.getVprtConcept || (this.deliverySlots[0]?.concept ?? '');
  }
  get needsNoSlot(): boolean {
    return this.isReschedule || this.courierDelivery;
  }
  /** A slot can be chosen, or none is needed. */
  get isSchedulable(): boolean {
    return this.needsNoSlot || this.days.some(({ slots }) => slots.length > 0);
  }
  get standardCost(): DeliveryCost | undefined {
    return this.normalDeliveryCost.find(({ key }) => key === standardCostKey);
  }
  /** The first brand's days. */
  get days(): readonly DeliverySlot[] {
    return this.deliverySlots[0]?.deliverySlots ?? [];
  }

  get selectedDeliveryDateSlotIndex(): number {
    const reserved = this.customerReservedSlot[0]?.value;
    return this.days.findIndex(
      (day) => day.date === reserved?.date && day.deliveryPriority === reserved.deliveryPriority,
    );
  }
  get selectedDeliveryTimeSlotIndex(): number {
    const reserved = this.customerReservedSlot[0]?.value;
    const day = this.days.find(({ date }) => date === reserved?.date);
    return day?.slots.findIndex(({ slotNo }) => slotNo === reserved?.slot?.slotNo) ?? -1;
  }
}
