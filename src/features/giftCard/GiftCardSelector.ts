/*
 * Reads the gift card slice for the screens and for the saga, which takes the current basket from
 * here. The slice holds records, so `selectModel` pairs the way to a record with the class to
 * build from it, and `modelSelector` derives a further value from that record. Errors and loaders
 * are plain values and are read directly.
 */
import { modelSelector, selectModel } from '../modelSelector';
import type { GiftCardState } from './GiftCardState';
import { GiftCardCart } from './models/GiftCardCart';
import { GiftCardDenominations } from './models/GiftCardDenominations';
import { GiftCardListResponse } from './models/GiftCardListResponse';
import { GiftCardProductDetail } from './models/GiftCardProductDetail';

/**
 * Asks for this one slice rather than the whole state, so a test can pass just `{ giftCard }`.
 */
interface WithGiftCard {
  readonly giftCard: GiftCardState;
}

/**
 * Takes the key first and gives back the selector; a key that is not an operation of the slice
 * does not compile.
 */
const loading = (key: keyof GiftCardState['loaders']) => (state: WithGiftCard) => state.giftCard.loaders[key];
const error = (key: keyof GiftCardState['error']) => (state: WithGiftCard) => state.giftCard.error[key];

/**
 * Shared by the plain amounts and the dropdown options, so both start from the same record.
 */
const amounts = selectModel(GiftCardDenominations, ({ giftCard }: WithGiftCard) => giftCard.denominations);
const list = selectModel(GiftCardListResponse, ({ giftCard }: WithGiftCard) => giftCard.giftCards);

/**
 * Without a list, an empty response stands in and its defaults are read: the limit is 0 rather
 * than `undefined`. A record with a limit of 5 and a total of 200 gives just those numbers.
 */
const inList = (read: (list: GiftCardListResponse) => number) =>
  modelSelector(list.record, (record) => read(list.build(record) ?? new GiftCardListResponse()));

/** Reads the `giftCard` slice. Screens take what is built from its records through `useModel`. */
export const GiftCardSelector = {
  giftCardProduct: selectModel(
    GiftCardProductDetail,
    ({ giftCard }: WithGiftCard) => giftCard.giftCardProduct,
  ),
  giftCardProductError: error('giftCardProduct'),
  giftCardProductLoading: loading('giftCardProduct'),

  giftCardCart: selectModel(GiftCardCart, ({ giftCard }: WithGiftCard) => giftCard.cart),
  giftCardCartError: error('cart'),
  giftCardCartLoading: loading('cart'),
  // Stays true when another product is fetched; only a reset of the product or the user lowers it.
  hasShownLoginInGiftCardFlow: ({ giftCard }: WithGiftCard) => giftCard.shownLoginInFlow,

  giftCardDenominations: modelSelector(
    amounts.record,
    (record) => amounts.build(record)?.getDenominationList,
  ),
  giftCardDenominationsDropDownList: modelSelector(amounts.record, (record) =>
    amounts.build(record)?.getDenominationList.map(({ toDropdownOption }) => toDropdownOption),
  ),
  giftCardDenominationError: error('denominations'),
  giftCardDenominationLoading: loading('denominations'),

  giftCardList: modelSelector(list.record, (record) => list.build(record)?.giftCardEntries),
  giftCardListError: error('giftCards'),
  giftCardListLoading: loading('giftCards'),
  giftCardMaxLimit: inList(({ giftCardCartEntryLimit }) => giftCardCartEntryLimit),
  giftCardTotalUnitCount: inList(({ totalUnitCount }) => totalUnitCount),
  giftCardSubTotal: inList(({ subTotal }) => subTotal.value),
  giftCardTotal: inList(({ totalPrice }) => totalPrice.value),

  addGiftCardError: error('addGiftCard'),
  addGiftCardLoading: loading('addGiftCard'),
  updateGiftCardError: error('updateGiftCard'),
  updateGiftCardLoading: loading('updateGiftCard'),
  deleteGiftCardError: error('deleteGiftCard'),
  deleteGiftCardLoading: loading('deleteGiftCard'),
};
