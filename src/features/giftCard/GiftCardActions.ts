/*
 * Creates the actions that take a gift card purchase from the screens through the saga to the
 * reducer. Apart from the login flag they come in threes: a request with its payload, a success
 * with a model or nothing, and a failure with the error text. The saga listens for the requests
 * and answers with one of the other two, while the reducer follows all three.
 */
import { bare, withError, withModel, withPayload } from '../actionCreators';
import type { Callback } from '../Outcome';
import { GiftCardActionTypes } from './GiftCardActionTypes';
import type { GiftCardCart } from './models/GiftCardCart';
import type { GiftCardDenominations } from './models/GiftCardDenominations';
import type { GiftCardListResponse } from './models/GiftCardListResponse';
import type { GiftCardProductDetail } from './models/GiftCardProductDetail';

const { PRODUCT, INITIALIZE, DENOMINATION, GIFTCARD } = GiftCardActionTypes;

/**
 * The callback hears `status: true`, or `status: false` with the error's message. A request
 * refused for a missing field leaves it uncalled.
 */
interface WithCallback {
  readonly callback?: Callback;
}
interface ProductRequest extends WithCallback {
  readonly productCode: string;
}
interface ListRequest extends WithCallback {
  readonly cartId: string;
}
interface Recipient {
  readonly recipientName: string;
  readonly recipientEmail: string;
  readonly message: string;
  /** The card's design. */
  readonly skinCode: string;
}
/**
 * Each amount is a product, so `productCode` decides the card's value, and `data` is sent on whole
 * as the request's body.
 */
interface Addition extends WithCallback {
  readonly data: Recipient & { readonly productCode: string; readonly quantity: number };
  /** The first card of a purchase gets a new basket. */
  readonly initialCard: boolean;
}
/**
 * Carries no `cartId`, since the saga takes the basket from the store and fails when there is
 * none. Entries count from 0: of two cards, 1 is the second.
 */
interface Change extends WithCallback {
  readonly cartEntryNumber: number;
  readonly data: Recipient;
}
/**
 * Unlike an edit, a removal names its basket itself.
 */
interface Removal extends ListRequest {
  readonly cartEntryNumber: number;
}

/**
 * The successes of adding, updating and deleting carry nothing, so the stored list stays as it was
 * until `fetchGiftCardList` is dispatched again.
 */
export const GiftCardActions = {
  fetchGiftCardDetails: withPayload<ProductRequest>(PRODUCT.FETCH),
  fetchGiftCardDetailSuccess: withModel<GiftCardProductDetail>(PRODUCT.FETCH_SUCCESS),
  fetchGiftCardDetailFailure: withError(PRODUCT.FETCH_FAILURE),

  initializeGiftCart: withPayload<WithCallback | undefined>(INITIALIZE.INITIALIZE_CART),
  initializeGiftCartSuccess: withModel<GiftCardCart>(INITIALIZE.INITIALIZE_CART_SUCCESS),
  initializeGiftCartFailure: withError(INITIALIZE.INITIALIZE_CART_FAILURE),

  fetchGiftCardDenominations: withPayload<ProductRequest>(DENOMINATION.FETCH_DENOMINATIONS),
  fetchGiftCardDenominationSuccess: withModel<GiftCardDenominations>(
    DENOMINATION.FETCH_DENOMINATIONS_SUCCESS,
  ),
  fetchGiftCardDenominationFailure: withError(DENOMINATION.FETCH_DENOMINATIONS_FAILURE),

  setLoginShownInGiftCardFlow: bare(GIFTCARD.SHOWN_LOGIN),
  fetchGiftCardList: withPayload<ListRequest>(GIFTCARD.FETCH_GIFTCARDS),
  fetchGiftCardListSuccess: withModel<GiftCardListResponse>(GIFTCARD.FETCH_GIFTCARDS_SUCCESS),
  fetchGiftCardListFailure: withError(GIFTCARD.FETCH_GIFTCARDS_FAILURE),
  addGiftCard: withPayload<Addition>(GIFTCARD.ADD_GIFTCARD),
  addGiftCardSuccess: bare(GIFTCARD.ADD_GIFTCARD_SUCCESS),
  addGiftCardFailure: withError(GIFTCARD.ADD_GIFTCARD_FAILURE),
  updateGiftCard: withPayload<Change>(GIFTCARD.UPDATE_GIFTCARD),
  updateGiftCardSuccess: bare(GIFTCARD.UPDATE_GIFTCARD_SUCCESS),
  updateGiftCardFailure: withError(GIFTCARD.UPDATE_GIFTCARD_FAILURE),
  deleteGiftCard: withPayload<Removal>(GIFTCARD.DELETE_GIFTCARD),
  deleteGiftCardSuccess: bare(GIFTCARD.DELETE_GIFTCARD_SUCCESS),
  deleteGiftCardFailure: withError(GIFTCARD.DELETE_GIFTCARD_FAILURE),
};
