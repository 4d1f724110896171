import { Price } from '#/models/Price';
import { many, maybe, model, text } from '#/utils/model';

export class GiftCard extends model('GiftCard', {
  amount: maybe(() => Price, 'amount'),
  cardNumber: text('cardNumber'),
  id: text('id'),
}) {}

/** The gift cards that pay for a basket. */
export class AppliedGiftCard extends model('AppliedGiftCard', {
  giftCards: many(() => GiftCard, 'giftCards'),
}) {}
