import { model, text } from '#/utils/model';

/** Who collects an order from a store. */
export class CustomerContactData extends model('CustomerContactData', {
  customerEmail: text('customerEmail'),
  customerMobile: text('customerMobile'),
  customerName: text('customerName'),
}) {}
