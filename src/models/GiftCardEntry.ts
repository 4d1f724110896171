import { model, number, one, text } from '#/utils/model';
import { Price } from './Price';

/** An e-gift card for one recipient, in its own basket or in an order. */
export class GiftCardEntry extends model('GiftCardEntry', {
  recipientName: text('recipientName'),
  recipientEmail: text('recipientEmail'),
  message: text('message'),
  basePrice: one(() => Price, 'basePrice', Price.blank),
  skinCode: text('skinCode'),
  /** Names the entry when it is changed or removed. */
  cartEntryNumber: number('cartEntryNumber'),
  fulfillmentStatus: text('fulfillmentStatus'),
}) {}
