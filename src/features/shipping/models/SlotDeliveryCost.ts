import { priceField } from '#/models/priceField';
import { model, settable, text } from '#/utils/model';

/** What one brand charges for delivery. */
export class SlotDeliveryCost extends model('SlotDeliveryCost', {
  /** A brand's code, perhaps ending in "-RBD", or "NON_RBD" for everything that needs no slot. */
  chargedConcept: text('chargedConcept'),
  deliveryCost: settable(priceField('deliveryCost')),
  /** The code of a delivery mode. */
  deliveryType: settable(text('deliveryType')),
}) {}
