import { maybeMany, model, text } from '#/utils/model';
import { Entries } from '../../cart/models/Entries';

/** One shipment of an order. */
export class Consignment extends model('Consignment', {
  code: text('code', ' '),
  entries: maybeMany(() => Entries, 'entries'),
  progressStatus: text('progressStatus', ' '),
  status: text('status', ' '),
  statusDisplay: text('statusDisplay', ' '),
  trackingID: text('trackingID', ' '),
  trackingURL: text('trackingURL', ' '),
}) {}
