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
  resetVprtSlots(): void {
    this.homeDeliveryData = new Delivery();
    this.tvgVPRTDeliveryData = new Delivery();
  }
  /** The brand and its charges stand until the answer comes. What was said of the area before would outlast it. */
  awaitVprtSlots(): void {
    const { deliverySlots, normalDeliveryCost, expressDeliveryCost } = this.tvgDeliveryData;
    const brands = deliverySlots.map(({ concept }) => new DeliveryMainSlot({ concept }));
    this.homeDeliveryData = new Delivery({ deliverySlots: brands, normalDeliveryCost, expressDeliveryCost });
    this.tvgVPRTDeliveryData = new Delivery();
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
