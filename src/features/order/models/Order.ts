import { Address } from '#/models/Address';
import { LoyaltyLink } from '#/models/LoyaltyLink';
import { PaymentMode } from '#/models/PaymentMode';
import { Profile } from '#/models/Profile';
import { flag, many, model, number, one, text } from '#/utils/model';
import type { Entries } from '../../cart/models/Entries';
import { OrderBase } from './OrderBase';
import { VPRTConfirmedDeliverySlot } from './VPRTConfirmedDeliverySlot';

const usualDeliveryDays = '10-11';

const fields = {
  guid: text('guid'),
  status: text('status'),
  site: text('site'),
  store: text('store'),
  calculated: flag('calculated'),
  net: flag('net'),
  cancelEligible: flag('cancelEligible'),
  totalItems: number('totalItems'),
  paymentMode: one(() => PaymentMode, 'paymentMode'),
  /** A pass for the phone's wallet. */
  applePassUrl: text('applePassUrl'),

  user: one(() => Profile, 'user'),
  emailId: text('emailId'),
  guestCustomer: flag('guestCustomer'),
  /** The guest is offered an account. */
  registerFormFlag: flag('registerFormFlag'),
  newCustomerForSite: text('newCustomerForSite'),
  newCustomerOverall: text('newCustomerOverall'),
  loyaltyMemberData: one(() => LoyaltyLink, 'loyaltyMemberData'),

  deliveryAddress: one(() => Address, 'deliveryAddress'),
  isCollectionOrder: flag('isCollectionOrder'),
  regionDeliveryEstimate: text('regionDeliveryEstimate'),
  pincodeDeliveryEstimate: text('pincodeDeliveryEstimate'),
  extraDeliveryDaysMessageFlag: flag('extraDeliveryDaysMessageFlag'),
  otherConceptDeliveryMessage: text('otherConceptDeliveryMessage'),
  customerReservedSlot: many(() => VPRTConfirmedDeliverySlot, 'customerReservedSlot'),
  isReschedule: flag('isReschedule'),
};

/** The order that was just placed. */
export class Order extends model('Order', fields, OrderBase) {
  get getVprtProducts(): readonly Entries[] {
    return this.scheduledEntries;
  }
  get deliveryDays(): string {
    return this.regionDeliveryEstimate || this.pincodeDeliveryEstimate;
  }
  get deliveryEstimate(): string {
    return this.deliveryDays || usualDeliveryDays;
  }
  get allEntries(): Entries[] {
    return this.entries.flatMap((entry) => entry.items);
  }
  /** What was bought, as tracking is told of it. */
  get orderItems() {
    return this.allEntries.map(({ product, price, quantity }) => ({
      name: product.name,
      productCode: product.code,
      price: price.price,
      quantity: quantity || 1,
      conceptCode: product.conceptCode,
    }));
  }
}
