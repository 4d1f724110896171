import { CommonService } from '#/api/CommonService';
import { UserRepository } from '#/api/UserRepository';
import { ConfigHelper } from '#/config/ConfigHelper';
import { latest, shopperRequest, watcher } from '../workflow';
import { FavouriteActions as A } from './FavouriteActions';
import { heartWorkflow } from './heartWorkflow';

export const watchFavourite = watcher(
  ...heartWorkflow,
  latest(
    A.removeAllFavouriteItem,
    shopperRequest(
      async () =>
        UserRepository.removeAllFavourites({
          pathParams: await CommonService.getBasePathParams(),
          params: { appId: ConfigHelper.getAppId() },
        }),
      () => [A.removeAllFavouritesSuccess()],
      ({ message }) => [A.removeAllFavouritesFailure(message)],
    ),
  ),
);
