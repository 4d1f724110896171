import { endpoint, modelOf } from '#/api/endpoint';
import { HybrisApiNames } from '#/http/HybrisApiNames';
import { StoreLocator } from './models/StoreLocator';

export const StoreLocatorRepository = {
  getLocation: endpoint(
    'POST form',
    '/v2/{siteId}/{language}/storeLocator',
    HybrisApiNames.storeLocator.getLocation,
    modelOf(StoreLocator),
  ),
};
