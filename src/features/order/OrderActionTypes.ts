import { actionTypes, operationTypes } from '../actionTypes';

const request = (text: string) => ({ FETCH: text, SUCCESS: `${text}_SUCCESS`, FAILURE: `${text}_FAILURE` });

export const OrderActionTypes = {
  ORDERS_HISTORY: {
    ...operationTypes('order/', 'FETCH_ORDERS_HISTORY'),
    ...actionTypes('order/', 'FETCH_ORDERS_HISTORY_EMPTY'),
  },
  PLACE_ORDER: request('order/PLACE_ORDER'),
  ORDER_DETAILS: { ...request('order/FETCH_ORDER_DETAILS'), RESET: 'order/FETCH_ORDER_DETAILS_RESET' },
  CREATE_CANCEL_RETURN: {
    ...request('order/CREATE_CANCEL_RETURN'),
    FETCH: 'order/CREATE_CANCEL_RETURN_FETCH', // the only request that says so at its end
  },
  RATING_CATEGORIES: request('order/FETCH_RATING_CATEGORIES'),
  NPS_RATING_SUBMIT: { FETCH: 'order/NPS_RATING_SUBMIT' },
  RESEND_GIFTCARD_EMAIL: request('order/FETCH_RESEND'),
};
