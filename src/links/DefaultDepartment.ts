import { ConfigHelper } from '#/config/ConfigHelper';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';

/** The department that the home page shows, by its path. */
export const DefaultDepartment = {
  async saveDepartment(path: string): Promise<void> {
    await ConfigHelper.saveTimestamp();
    await LocalStorage.set(LocalStorageKeys.defaultDepartment, path);
  },
  async setDefaultDepartment(): Promise<void> {
    if (!ConfigHelper.isThemeSupport || (await LocalStorage.get(LocalStorageKeys.defaultDepartment))) return;
    await DefaultDepartment.saveDepartment(ConfigHelper.getFallbackDepartment());
  },
};
