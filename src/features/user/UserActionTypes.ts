import { actionTypes, operationTypes } from '../actionTypes';

export const UserActionTypes = {
  AUTH: {
    ...operationTypes('User/', 'LOGIN_USER', 'LOGIN_GUEST', 'REFRESH_TOKENS'),
    ...actionTypes('User/', 'LOGOUT_USER', 'SAVE_USER_TOKEN'),
    REFRESH_TOKENS: 'User/REFRESH_TOKEN', // singular, unlike its outcomes
  },
  USER: {
    ...operationTypes('User/', 'FETCH_USER_PROFILE'),
    ...actionTypes('User/', 'FETCH_USER_PROFILE_OVERVIEW', 'UPDATE_USER_PROFILE_OVERVIEW'),
    ...actionTypes('User/', 'FETCH_BUYAGAIN_PRODUCTS', 'FETCH_BUYAGAIN_PRODUCTS_DONE'),
  },
  REFERRAL: operationTypes('User/', 'FETCH_USER_REFERRAL'),
  WALLET: operationTypes('User/', 'FETCH_WALLET', 'FETCH_TRANSACTIONS'),
  PAYMENT: {
    ...operationTypes('User/', 'FETCH_USER_PAYMENT', 'FETCH_USER_SET_DEFAULT', 'FETCH_USER_DELETE_CARD'),
    ...actionTypes('User/', 'UPDATE_USER_CARD_SUCCESS'),
  },
  ADDRESSES: {
    ...operationTypes('User/', 'FETCH_USER_ADDRESSES', 'ADD_USER_ADDRESS', 'SET_ADDRESS_DEFAULT'),
    ...operationTypes('User/', 'DELETE_USER_ADDRESS', 'UPDATE_USER_ADDRESS', 'FETCH_USER_BILLING_ADDRESSES'),
    ...actionTypes('User/', 'ADD_NEW_BILLING_ADDRESSES', 'REMOVE_NEW_BILLING_ADDRESSES'),
    UPDATE_USER_ADDRESS_FAILURE: 'User/_FAILURE', // without the operation's name
  },
};
