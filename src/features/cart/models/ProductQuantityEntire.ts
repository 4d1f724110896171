/*
 * Pairs a product code with a quantity, for ProductsQuantity to list.
 */
import { model, number, text } from '#/utils/model';

export class ProductQuantityEntire extends model('ProductQuantityEntire', {
  productCode: text('productCode'),
  quantity: number('quantity'),
}) {}
