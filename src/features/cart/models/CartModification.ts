/*
 * Carries the outcome of a change to one basket line, with each field marked as required.
 */
import { model, number, one, required, text } from '#/utils/model';
import { Entry } from './Entry';

export class CartModification extends model('CartModification', {
  entry: required(one(() => Entry, 'entry')),
  quantity: required(number('quantity')),
  quantityAdded: required(number('quantityAdded')),
  totalQuantity: required(number('totalQuantity')),
  statusCode: required(text('statusCode')),
}) {}
