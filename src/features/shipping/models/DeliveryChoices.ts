import { Address } from '#/models/Address';
import { flag, many, model, one, settable } from '#/utils/model';
import { Delivery } from './Delivery';
import { DeliveryMainSlot } from './DeliveryMainSlot';

/** Where to and when: what the shipping step works on, whether it began in the basket or with "buy now". */
export class DeliveryChoices extends model('DeliveryChoices', {
  shippingAddress: settable(many(() => Address, 'shippingAddress')),
  /** After a request for slots, its answer. */
  homeDeliveryData: settable(one(() => Delivery, 'tvgDeliveryData')),
  tvgVPRTDeliveryData: settable(one(() => Delivery, 'tvgVPRTDeliveryData')),
  cartEligibleForSamedayDelivery: flag('cartEligibleForSamedayDelivery'),
}) {
  /** The scheduled data while it offers more than today. Changes made through it stay in this model. */
  get tvgDeliveryData(): Delivery {
    return this.tvgVPRTDeliveryData.days.length > 1 ? this.tvgVPRTDeliveryData : this.homeDeliveryData;
  }
  /** Brings the large items. Once named, it stays known for an area without days and an address without an area. */
  protected get slotBrand(): string {
    const [offered, known] = [this.tvgDeliveryData, this.tvgVPRTDeliveryData].map(
      ({ deliverySlots }) => deliverySlots[0]?.concept,
    );
    return offered || known || '';
  }
  resetVprtSlots(): void {
    this.tvgVPRTDeliveryData = new Delivery({
      deliverySlots: [new DeliveryMainSlot({ concept: this.slotBrand })],
    });
    this.homeDeliveryData = new Delivery();
  }
  /** The brand and its charges stand until the answer comes. What was said of the area before would outlast it. */
  awaitVprtSlots(): void {
    const deliverySlots = [new DeliveryMainSlot({ concept: this.slotBrand })];
    const { normalDeliveryCost, expressDeliveryCost } = this.tvgDeliveryData;
    this.homeDeliveryData = new Delivery({ deliverySlots, normalDeliveryCost, expressDeliveryCost });
    this.tvgVPRTDeliveryData = new Delivery({ deliverySlots });
  }
  /** A new address leads the list, the default one follows. */
  set AddShippingAddressOnFirst(address: Address) {
    this.shippingAddress = [
      address,
      ...this.shippingAddress.filter((known) => known.isDefaultAddress),
      ...this.shippingAddress.filter((known) => !known.isDefaultAddress),
    ];
  }
}
