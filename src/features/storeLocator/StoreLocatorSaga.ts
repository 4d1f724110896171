import { CommonService } from '#/api/CommonService';
import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import { ConfigHelper } from '#/config/ConfigHelper';
import { latest, request, watcher } from '../workflow';
import { StoreLocatorActions as A } from './StoreLocatorActions';
import { StoreLocatorRepository } from './StoreLocatorRepository';

export const watchStoreLocator = watcher(
  latest(
    A.getLocation,
    request(
      async () =>
        StoreLocatorRepository.getLocation({
          pathParams: await CommonService.getBasePathParams(),
          data: {
            appId: ConfigHelper.getAppId(),
            fields: 'FULL',
            access_token: await HybrisAuthenticationService.getAccessToken(),
          },
        }),
      (locator) => [A.getLocationSuccess(locator)],
      ({ message }) => [A.getLocationFailure(message)],
    ),
  ),
);
