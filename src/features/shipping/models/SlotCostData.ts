import { maybe, model, one, settable, text } from '#/utils/model';
import { DeliverySlot } from './DeliverySlot';
import { SlotDeliveryCost } from './SlotDeliveryCost';

/** One brand's reserved day with what it costs. */
export class SlotCostData extends model('SlotCostData', {
  concept: text('concept'),
  deliveryCost: settable(one(() => SlotDeliveryCost, 'deliveryCost')),
  reservedSlot: maybe(() => DeliverySlot, 'reservedSlot'),
}) {}
