import { AlertHelper } from '#/alerts/AlertHelper';
import { currentPosition } from '#/components/map/currentPosition';
import { LocationUtils } from '#/features/storeLocator/LocationUtils';
import { OutsideApps } from '#/links/OutsideApps';
import type { StoreModel } from '#/models/StoreModel';

/**
 * In a maps app: from where the phone is or, where the app may not know that, to the store alone. A phone takes its
 * time to find itself, so the store is the one that is shown by then.
 */
export const openDirections = (shownStore: () => StoreModel | undefined): Promise<void> =>
  currentPosition({ isExact: true, timeout: 20_000, maxAge: 1000 }).then(
    async (from) => {
      const store = shownStore();
      if (!store) return;
      await OutsideApps.openExternalUrl(
        from ? LocationUtils.getDirectionUrl(store, from) : LocationUtils.getStoreDirectionUrl(store),
      );
    },
    ({ message }: Error) => AlertHelper.inform(message),
  );
