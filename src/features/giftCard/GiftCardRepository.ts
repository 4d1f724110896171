/*
 * Describes the gift card endpoints by method, path, report name and, for the reads, the model of
 * the answer. The saga supplies `productCode`, `cartId` and `cartEntryNumber`, and leaves the
 * other path fields to `userCall`.
 */
import { endpoint, modelOf } from '#/api/endpoint';
import { HybrisApiNames } from '#/http/HybrisApiNames';
import { GiftCardCart } from './models/GiftCardCart';
import { GiftCardDenominations } from './models/GiftCardDenominations';
import { GiftCardListResponse } from './models/GiftCardListResponse';
import { GiftCardProductDetail } from './models/GiftCardProductDetail';

const names = HybrisApiNames.giftCard;
const product = '/v3/{siteId}/{language}/giftcard/{productCode}';
const user = '/v3/{siteId}/{language}/users/{userId}';
/**
 * Without `as const` the type would widen to `string`, and the names of the path fields would be
 * lost to the type checker.
 */
const cart = `${user}/carts/{cartId}` as const;
const entry = `${cart}/giftCardEntries/{cartEntryNumber}` as const;

/**
 * The three writes have no model, so a changed basket is seen only by reading `giftCardList`
 * again.
 */
export const GiftCardRepository = {
  giftCardDetail: endpoint('GET', product, names.giftCardDetail, modelOf(GiftCardProductDetail)),
  // The amounts have no name of their own in the reports.
  fetchDenomination: endpoint(
    'GET',
    `${product}/denominations`,
    names.updateGiftCard,
    modelOf(GiftCardDenominations),
  ),
  /** Makes a new basket at every call, although it is a GET. */
  initGiftCardCart: endpoint('GET', `${user}/initGiftCardCart`, names.initGiftCard, modelOf(GiftCardCart)),
  giftCardList: endpoint(
    'GET',
    `${cart}/giftCardCartDetails`,
    names.giftCardList,
    modelOf(GiftCardListResponse),
  ),
  addGiftCard: endpoint('POST json', `${cart}/addGiftCard`, names.addGiftCard),
  updateGiftCard: endpoint('PATCH form', entry, names.updateGiftCard),
  deleteGiftCard: endpoint('DELETE', entry, names.deleteGiftCard),
};
