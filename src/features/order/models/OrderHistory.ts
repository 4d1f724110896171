import { DateFormats, DateUtil } from '#/i18n/DateUtil';
import { Price } from '#/models/Price';
import { many, model, one, required, text, texts } from '#/utils/model';
import { OrderStatusType } from './OrderStatusType';

export class OrderHistoryItem extends model('OrderHistoryItem', {
  code: required(text('code')),
  dateOfOrdered: required(text('placed')),
  status: required(text('status')),
  /** The status in the shopper's language, if it has words there. */
  statusType: text('statusDisplay'),
  galleryImageUrls: texts('galleryImageUrls'),
  total: one(() => Price, 'total', Price.empty),
  cartType: text('cartType'),
}) {
  get getFormattedDate(): string {
    return DateUtil.convertDate(this.dateOfOrdered, DateFormats.DDMMYYYY);
  }
  get orderStatusType(): OrderStatusType {
    const words = this.statusType.toLowerCase();
    const known = Object.values(OrderStatusType).find((type) => type.toLowerCase() === words);
    return known ?? OrderStatusType.Placed;
  }
}

export class OrderHistory extends model('OrderHistory', {
  orderHistoryDataList: many(() => OrderHistoryItem, 'orderHistoryDataList'),
  /** The period that the backend looked at. */
  selectedMonthInterval: required(text('selectedMonthInterval')),
}) {}
