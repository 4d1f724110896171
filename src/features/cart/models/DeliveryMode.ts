/*
 * Describes a way of delivery; its code and cost are settable, its name and description not.
 */
import { Price } from '#/models/Price';
import { maybe, model, settable, text } from '#/utils/model';

export class DeliveryMode extends model('DeliveryMode', {
  name: text('name'),
  code: settable(text('code')),
  description: text('description'),
  deliveryCost: settable(maybe(() => Price, 'deliveryCost')),
}) {}
