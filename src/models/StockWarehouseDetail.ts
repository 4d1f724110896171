import { model, number, text } from '#/utils/model';

/** The units of a product in one warehouse. */
export class StockWarehouseDetail extends model('StockWarehouseDetail', {
  key: text('key'),
  value: number('value', -1),
}) {}
