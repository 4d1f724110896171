/*
 * Names the actions of the pre-checkout slice, built mostly from a prefix and short names. Reducer
 * and saga reach these strings through the action creators, so a type changed here changes for
 * both sides at once.
 */
import { actionTypes, operationTypes, renamedTypes } from '../actionTypes';

export const PreCheckoutActionTypes = {
  PRE_CHECKOUT_BASKET_DETAILS: {
    ...renamedTypes('FETCH_PRE_CHECKOUT_BASKET', 'PreCheckout/FETCH_PRE_CHECKOUT_BASKET_DETAILS'),
    ...operationTypes('PreCheckout/', 'FETCH_VARIANT_DETAILS', 'FETCH_SIZE_GUIDE'),
    ...actionTypes('PreCheckout/', 'SET_REFERENCE_PRODUCT_DETAILS', 'RESET_REFERENCE_PRODUCT_DETAILS'),
    ...actionTypes('PreCheckout/', 'UPDATE_REFERENCE_PRODUCT', 'UPDATE_SIZE', 'DECREASE_STOCK_COUNT'),
    ...actionTypes('PreCheckout/', 'SET_IS_ADDED_TO_BASKET', 'RESET_IS_ADDED_TO_BASKET'),
    ...actionTypes('PreCheckout/', 'FETCH_PRE_CHECKOUT_BASKET_PROMOTION_REQUEST'),
    SET_DEFAULT_REFERENCE_PRODUCT_VARIANT: 'PreCheckout/SET_DEFAULT_VARIANT',
  },
};
