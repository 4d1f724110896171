/*
 * Describes delivery to an area: eligibility flags, messages, the date and the products that are
 * out of stock there.
 */
import { DateFormats, DateUtil } from '#/i18n/DateUtil';
import { flag, many, model, one, text, unset } from '#/utils/model';
import { Entries } from './Entries';

/**
 * The list sits one level down, so the lines are read as outOfStockProducts.orderEntries.
 */
export class OrderEntries extends model('orderEntries', {
  orderEntries: many(() => Entries, 'orderEntries'),
}) {}

/** When the basket would reach an area, and what of it cannot. */
export class DeliveryEstimate extends model('DeliveryEstimate', {
  isCartSDDEligible: flag('isCartSDDEligible'),
  daysToDelivery: text('daysToDelivery'),
  errorMessage: text('errorMessage'),
  deliveryEstimateMessage: unset(text('deliveryEstimateMessage')),
  itemsOutOfStockForArea: flag('itemsOutOfStockForArea'),
  iisDeliveryEstimateNeeded: flag('isDeliveryEstimateNeeded'),
  orderDeliveryDate: text('orderDeliveryDate'),
  outOfStockProducts: one(() => OrderEntries, 'outOfStockProducts'),
}) {
  get orderDeliveryDateToDisplay(): string {
    // Converts on each read and leaves orderDeliveryDate as the backend wrote it.
    return DateUtil.convertDate(this.orderDeliveryDate, DateFormats.DDMMYYYY);
  }
}
