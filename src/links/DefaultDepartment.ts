import { ConfigHelper } from '#/config/ConfigHelper';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';
import { LinkParts } from './LinkParts';

/** The department that the home page shows, by its path. */
export const DefaultDepartment = {
  /** The home page opens on it from now on: what only this one link carries must not stay in it. */
  async saveDepartment(link: string): Promise<void> {
    await ConfigHelper.saveTimestamp();
    await LocalStorage.keep(LocalStorageKeys.defaultDepartment, LinkParts.tidyDepartment(link));
  },
  async setDefaultDepartment(): Promise<void> {
    if (!ConfigHelper.isThemeSupport || (await LocalStorage.get(LocalStorageKeys.defaultDepartment))) return;
    await DefaultDepartment.saveDepartment(ConfigHelper.getFallbackDepartment());
  },
};
