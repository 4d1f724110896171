import { localStore } from '#/platform/stores/localStore';
import { LocalStorageKeys } from './LocalStorageKeys';

const signedInKeys = [
  LocalStorageKeys.TOKEN,
  LocalStorageKeys.RECENT_SEARCHES,
  LocalStorageKeys.LOCALE,
  LocalStorageKeys.ENV,
  LocalStorageKeys.REGISTER_CART_CODE,
  LocalStorageKeys.REGISTER_CART_GUID,
  LocalStorageKeys.GUEST_CART_CODE,
  LocalStorageKeys.GUEST_CART_GUID,
  LocalStorageKeys.SELECTED_VPRT_CITY,
  LocalStorageKeys.SELECTED_VPRT_WAREHOUSE,
  LocalStorageKeys.REVIEW_MODAL_SHOWN,
];

/** Settings, flags and ids of this app alone, under `LocalStorageKeys` and a few first-run flags. */
export const LocalStorage = {
  async get<T = unknown>(key: string): Promise<T | undefined> {
    const text = await localStore.getItem(key);
    if (!text) return undefined;
    try {
      return JSON.parse(text);
    } catch {
      return undefined; // a damaged entry counts as never written
    }
  },
  set: (key: string, value: unknown): Promise<void> =>
    value === undefined ? localStore.removeItem(key) : localStore.setItem(key, JSON.stringify(value)),
  remove: (key: string): Promise<void> => localStore.removeItem(key),
  clear: (): Promise<void> => localStore.multiRemove(signedInKeys),
  clearUserData: (): Promise<void> => localStore.removeItem(LocalStorageKeys.TOKEN),
};
