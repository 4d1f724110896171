import { slice } from '../slice';
import { StoreLocatorActions as A } from './StoreLocatorActions';
import { initialStoreLocatorState } from './StoreLocatorState';

const { stores, operation, reducer } = slice(initialStoreLocatorState);

export const storeLocatorReducer = reducer([
  operation('location', A.getLocation, A.getLocationSuccess, A.getLocationFailure, stores('location')),
]);
