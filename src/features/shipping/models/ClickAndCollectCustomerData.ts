import { model, text } from '#/utils/model';

/** Who collects this order. */
export class ClickAndCollectCustomerData extends model('ClickCollectCustomerData', {
  customerName: text('customerName'),
  customerEmail: text('email'),
  customerMobileNumber: text('mobileNumber'),
}) {}
