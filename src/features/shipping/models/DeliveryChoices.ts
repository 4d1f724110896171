import { Address } from '#/models/Address';
import { flag, many, model, one, settable } from '#/utils/model';
import { Delivery } from './Delivery';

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
  /** A new address leads the list, the default one follows. */
  set AddShippingAddressOnFirst(address: Address) {
    this.shippingAddress = [
      address,
      ...this.shippingAddress.filter((known) => known.isDefaultAddress),
      ...this.shippingAddress.filter((known) => !known.isDefaultAddress),
    ];
  }
}
