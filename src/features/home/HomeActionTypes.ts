import { actionTypes, operationTypes } from '../actionTypes';

export const HomeActionTypes = {
  HOME: {
    ...operationTypes('Home/', 'FETCH_CMS_PAGE', 'FETCH_OFFERS_PAGE'),
    ...actionTypes('Home/', 'FETCH_RECOMMENDATION', 'SAVE_DEPARTMENT_ID'),
    ...actionTypes('Home/', 'FETCH_PRODUCTS_TO_REVIEW', 'FETCH_PRODUCTS_TO_REVIEW_SUCCESS'),
    ...actionTypes('Home/', 'SAVE_PRODUCT_REVIEWS', 'UPDATE_PRODUCT_REVIEWS'),
    ...actionTypes('Home/', 'UPDATE_REVIEW_BANNER_VISIBILTY', 'UPDATE_REVIEW_MODAL_VISIBILTY'),
    ...actionTypes('Home/', 'FETCH_EMPTY_MESSAGES', 'FETCH_EMPTY_MESSAGES_SUCCESS'),
    FETCH_TRACE_ID: 'Home/FETCH_TRACE_IN', // not its own name
  },
  NAVIGATION: operationTypes('Home/', 'FETCH_NAVIGATION'),
};
