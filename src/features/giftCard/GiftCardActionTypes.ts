/*
 * Builds the gift card action types, grouped by operation; `PRODUCT` for instance covers
 * 'GiftCard/FETCH' with its `_SUCCESS` and `_FAILURE` forms.
 */
import { actionTypes, operationTypes } from '../actionTypes';

export const GiftCardActionTypes = {
  PRODUCT: operationTypes('GiftCard/', 'FETCH'),
  INITIALIZE: operationTypes('GiftCard/', 'INITIALIZE_CART'),
  DENOMINATION: operationTypes('GiftCard/', 'FETCH_DENOMINATIONS'),
  GIFTCARD: {
    ...actionTypes('GiftCard/', 'SHOWN_LOGIN'),
    ...operationTypes('GiftCard/', 'FETCH_GIFTCARDS', 'ADD_GIFTCARD', 'UPDATE_GIFTCARD', 'DELETE_GIFTCARD'),
  },
};
