/*
 * Keeps the state of one gift card purchase. `operation` ties a loader and an error to a request
 * and its two outcomes, and `stores` adds where the answer goes. The `on` entries beside them
 * clear what belonged to an earlier product or basket.
 */
import { CommonActionTypes } from '#/events/CommonActions';
import { slice } from '../slice';
import { GiftCardActions as A } from './GiftCardActions';
import { initialGiftCardState } from './GiftCardState';

const { stores, empties, resets, on, operation, reducer } = slice(initialGiftCardState);

/**
 * One action may match several entries: `fetchGiftCardDetails` raises its loader and also empties
 * four fields. Asking for a basket drops the amounts but its success does not, which lets the saga
 * open one along with the first card while the amounts stay on screen.
 */
export const giftCardReducer = reducer([
  operation(
    'giftCardProduct',
    A.fetchGiftCardDetails,
    A.fetchGiftCardDetailSuccess,
    A.fetchGiftCardDetailFailure,
    stores('giftCardProduct'),
  ),
  on(A.fetchGiftCardDetails, empties('giftCardProduct', 'cart', 'denominations', 'giftCards')),
  operation(
    'cart',
    A.initializeGiftCart,
    A.initializeGiftCartSuccess,
    A.initializeGiftCartFailure,
    stores('cart'),
  ),
  on(A.initializeGiftCart, empties('cart', 'denominations', 'giftCards')),
  // The cards of a basket that was left behind must not pass for those of the new one.
  on(A.initializeGiftCartSuccess, empties('giftCards')),
  operation(
    'denominations',
    A.fetchGiftCardDenominations,
    A.fetchGiftCardDenominationSuccess,
    A.fetchGiftCardDenominationFailure,
    stores('denominations'),
  ),
  on(A.fetchGiftCardDenominations, empties('denominations')),

  on(A.setLoginShownInGiftCardFlow, (state) => ({ ...state, shownLoginInFlow: true })),
  operation(
    'giftCards',
    A.fetchGiftCardList,
    A.fetchGiftCardListSuccess,
    A.fetchGiftCardListFailure,
    stores('giftCards'),
  ),
  operation('addGiftCard', A.addGiftCard, A.addGiftCardSuccess, A.addGiftCardFailure),
  operation('updateGiftCard', A.updateGiftCard, A.updateGiftCardSuccess, A.updateGiftCardFailure),
  operation('deleteGiftCard', A.deleteGiftCard, A.deleteGiftCardSuccess, A.deleteGiftCardFailure),

  on([CommonActionTypes.RESET_PRODUCT_STATE, CommonActionTypes.RESET_USER_STATE], resets),
]);
