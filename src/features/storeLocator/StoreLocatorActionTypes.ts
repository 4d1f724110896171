import { operationTypes } from '../actionTypes';

export const StoreLocatorActionTypes = {
  GET_LOCATION: operationTypes('StoreLocator/', 'FETCH_GET_LOCATION'),
};
