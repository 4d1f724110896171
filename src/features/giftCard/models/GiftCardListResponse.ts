import { GiftCardEntry } from '#/models/GiftCardEntry';
import { Price } from '#/models/Price';
import { many, model, number, one } from '#/utils/model';

/** What lies in the gift-card basket. */
export class GiftCardListResponse extends model('GiftCardListResponse', {
  giftCardEntries: many(() => GiftCardEntry, 'giftCardEntries'),
  subTotal: one(() => Price, 'subTotal', Price.empty),
  totalPrice: one(() => Price, 'totalPrice', Price.empty),
  /** The most entries that one basket may hold. */
  giftCardCartEntryLimit: number('giftCardCartEntryLimit'),
  totalUnitCount: number('totalUnitCount'),
}) {}
