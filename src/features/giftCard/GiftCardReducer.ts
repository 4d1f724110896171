import { CommonActionTypes } from '#/events/CommonActions';
import { slice } from '../slice';
import { GiftCardActions as A } from './GiftCardActions';
import { type GiftCardState, initialGiftCardState } from './GiftCardState';

const { stores, resets, on, operation, reducer } = slice(initialGiftCardState);

type Held = 'giftCardProduct' | 'cart' | 'denominations' | 'giftCards';
const drops =
  (...fields: readonly Held[]) =>
  (state: GiftCardState): GiftCardState => ({
    ...state,
    ...Object.fromEntries(fields.map((field) => [field, null])),
  });

export const giftCardReducer = reducer([
  operation(
    'giftCardProduct',
    A.fetchGiftCardDetails,
    A.fetchGiftCardDetailSuccess,
    A.fetchGiftCardDetailFailure,
    stores('giftCardProduct'),
  ),
  on(A.fetchGiftCardDetails, drops('giftCardProduct', 'cart', 'denominations', 'giftCards')),
  operation(
    'cart',
    A.initializeGiftCart,
    A.initializeGiftCartSuccess,
    A.initializeGiftCartFailure,
    stores('cart'),
  ),
  on(A.initializeGiftCart, drops('cart', 'denominations', 'giftCards')),
  operation(
    'denominations',
    A.fetchGiftCardDenominations,
    A.fetchGiftCardDenominationSuccess,
    A.fetchGiftCardDenominationFailure,
    stores('denominations'),
  ),
  on(A.fetchGiftCardDenominations, drops('denominations')),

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
