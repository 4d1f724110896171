import { actionTypes, operationTypes } from '../actionTypes';

export const SubscriptionActionTypes = {
  ...operationTypes('CUSTOMER/', 'FETCH_SUBSCRIPTIONS'),
  ...actionTypes('CUSTOMER/', 'TOGGLE_SUBSCRIPTION', 'UPDATE_SUBSCRIPTIONS'),
};
