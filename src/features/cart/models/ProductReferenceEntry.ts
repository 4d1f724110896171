import { maybe, model, number, required, text } from '#/utils/model';
import { ProductQuantityEntire } from './ProductQuantityEntire';

/** How adding the rest of a collection went. */
export class ProductReferenceEntry extends model('ProductReferenceEntry', {
  productsQuantity: required(maybe(() => ProductQuantityEntire, 'productsQuantity')),
  quantity: required(number('quantity')),
  quantityAdded: required(number('quantityAdded')),
  statusCode: required(text('statusCode')),
  totalQuantity: required(number('totalQuantity')),
}) {}
