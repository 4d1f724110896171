import { model, text } from '#/utils/model';

/** One line of a question to the stock service. */
export class StockDetailsModel extends model('StockDetailsModel', {
  deliveryMethod: text('deliveryMethod'),
  distributionGroupId: text('distributionGroupId'),
  itemId: text('itemId'),
  lineId: text('lineId'),
  productClass: text('productClass'),
  unitOfMeasure: text('unitOfMeasure'),
}) {}
