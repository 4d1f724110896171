import { actionTypes, operationTypes } from '../actionTypes';

const details = 'PreCheckout/FETCH_PRE_CHECKOUT_BASKET_DETAILS';

export const PreCheckoutActionTypes = {
  PRE_CHECKOUT_BASKET_DETAILS: {
    FETCH_PRE_CHECKOUT_BASKET: details, // its names are shorter than its texts
    FETCH_PRE_CHECKOUT_BASKET_SUCCESS: `${details}_SUCCESS`,
    FETCH_PRE_CHECKOUT_BASKET_FAILURE: `${details}_FAILURE`,
    ...operationTypes('PreCheckout/', 'FETCH_VARIANT_DETAILS', 'FETCH_SIZE_GUIDE'),
    ...actionTypes('PreCheckout/', 'SET_REFERENCE_PRODUCT_DETAILS', 'RESET_REFERENCE_PRODUCT_DETAILS'),
    ...actionTypes('PreCheckout/', 'UPDATE_REFERENCE_PRODUCT', 'UPDATE_SIZE', 'DECREASE_STOCK_COUNT'),
    ...actionTypes('PreCheckout/', 'SET_IS_ADDED_TO_BASKET', 'RESET_IS_ADDED_TO_BASKET'),
    ...actionTypes('PreCheckout/', 'FETCH_PRE_CHECKOUT_BASKET_PROMOTION_REQUEST'),
    SET_DEFAULT_REFERENCE_PRODUCT_VARIANT: 'PreCheckout/SET_DEFAULT_VARIANT',
  },
};
