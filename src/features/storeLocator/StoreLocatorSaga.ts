import { inBody, siteCall } from '#/api/commerceCall';
import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import { latest, request, watcher } from '../workflow';
import { StoreLocatorActions as A } from './StoreLocatorActions';
import { StoreLocatorRepository } from './StoreLocatorRepository';

export const watchStoreLocator = watcher(
  latest(
    A.getLocation,
    request(
      async () => {
        const access_token = await HybrisAuthenticationService.getAccessToken();
        return StoreLocatorRepository.getLocation(inBody(await siteCall({ fields: 'FULL', access_token })));
      },
      (locator) => [A.getLocationSuccess(locator)],
      ({ message }) => [A.getLocationFailure(message)],
    ),
  ),
);
