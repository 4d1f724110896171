import { priceField } from '#/models/priceField';
import { flag, model, text } from '#/utils/model';

export class ReturnCancelResponse extends model('ReturnCancelResponse', {
  orderNumber: text('orderNumber', ' '),
  /** True for a return, false for a cancellation. */
  returns: flag('returns'),
  success: flag('success'),
  totalAmount: priceField('totalAmount'),
}) {}
