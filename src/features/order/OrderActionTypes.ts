/*
 * Groups the order action types by request, for the creators and the reducer to share.
 */
import { actionTypes, operationTypes, requestTypes } from '../actionTypes';

/**
 * In `CREATE_CANCEL_RETURN` the explicit `FETCH` must stay below the spread, or the value from
 * `requestTypes` would win.
 */
export const OrderActionTypes = {
  ORDERS_HISTORY: {
    ...operationTypes('order/', 'FETCH_ORDERS_HISTORY'),
    ...actionTypes('order/', 'FETCH_ORDERS_HISTORY_EMPTY'),
  },
  PLACE_ORDER: { ...requestTypes('order/PLACE_ORDER'), SENT: 'order/PLACE_ORDER_SENT' },
  ORDER_DETAILS: requestTypes('order/FETCH_ORDER_DETAILS'),
  CREATE_CANCEL_RETURN: {
    ...requestTypes('order/CREATE_CANCEL_RETURN'),
    FETCH: 'order/CREATE_CANCEL_RETURN_FETCH', // the only request that says so at its end
  },
  RATING_CATEGORIES: requestTypes('order/FETCH_RATING_CATEGORIES'),
  NPS_RATING_SUBMIT: { FETCH: 'order/NPS_RATING_SUBMIT' },
  RESEND_GIFTCARD_EMAIL: requestTypes('order/FETCH_RESEND'),
};
