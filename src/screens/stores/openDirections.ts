import { AlertHelper } from '#/alerts/AlertHelper';
import { currentPosition } from '#/components/map/currentPosition';
import { LocationUtils } from '#/features/storeLocator/LocationUtils';
import { OutsideApps } from '#/links/OutsideApps';
import type { StoreModel } from '#/models/StoreModel';

/** In a maps app: from where the phone is or, where the app may not know that, to the store alone. */
export const openDirections = (store: StoreModel): Promise<void> =>
  currentPosition({ isExact: true, timeout: 20_000, maxAge: 1000 }).then(
    (from) =>
      OutsideApps.openExternalUrl(
        from ? LocationUtils.getDirectionUrl(store, from) : LocationUtils.getStoreDirectionUrl(store),
      ),
    ({ message }: Error) => AlertHelper.inform(message),
  );
