import { bare, withError, withModel } from '../actionCreators';
import type { StoreLocator } from './models/StoreLocator';
import { StoreLocatorActionTypes } from './StoreLocatorActionTypes';

const { GET_LOCATION } = StoreLocatorActionTypes;

export const StoreLocatorActions = {
  getLocation: bare(GET_LOCATION.FETCH_GET_LOCATION),
  getLocationSuccess: withModel<StoreLocator>(GET_LOCATION.FETCH_GET_LOCATION_SUCCESS),
  getLocationFailure: withError(GET_LOCATION.FETCH_GET_LOCATION_FAILURE),
};
