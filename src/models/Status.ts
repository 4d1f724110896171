import { model, text } from '#/utils/model';

/** How a request ended, or where a line of a basket or an order stands. */
export class Status extends model('Status', {
  code: text('code', ' '),
  status: text('status', ' '),
}) {}
