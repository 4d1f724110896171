import { any, model, text } from '#/utils/model';

/** The basket that holds nothing but gift cards, apart from the shopper's own. */
export class GiftCardCart extends model('GiftCardCart', {
  cartId: text('cartId'),
  customerCareContact: text('customerCareContact'),
  errors: any('errors'),
}) {}
