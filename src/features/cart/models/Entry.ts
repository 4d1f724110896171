import { ProductDetail } from '#/models/ProductDetail';
import { priceField } from '#/models/priceField';
import { flag, model, number, one } from '#/utils/model';

/** The line that an error or a change is about. */
export class Entry extends model('Entry', {
  entryNumber: number('entryNumber'),
  multiProductPromotion: flag('multiProductPromotion'),
  potentialPromotion: flag('potentialPromotion'),
  updateable: flag('updateable'),
  promotionApplied: flag('promotionApplied'),
  quantity: number('quantity'),
  totalPrice: priceField('totalPrice'),
  basePrice: priceField('basePrice'),
  product: one(() => ProductDetail, 'product'),
}) {}
