import { localStore } from '#/platform/stores/localStore';
import { LocalStorageKeys } from './LocalStorageKeys';

const signedInKeys = [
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

const { TOKEN } = LocalStorageKeys;

/** The latest write or removal of each entry. */
const latest = new Map<string, Promise<void>>();

/** One after the other, or a comparison would go by a text that is about to change. */
function inTurn(keys: readonly string[], change: () => Promise<void>): Promise<void> {
  const turn = Promise.allSettled(keys.map((key) => latest.get(key))).then(change);
  for (const key of keys) latest.set(key, turn);
  return turn;
}

/** A full disk takes no write, not even of what it has already. Without a text the entry goes. */
const write = (key: string, text: string | null): Promise<void> =>
  inTurn([key], async () => {
    const stored = await localStore.getItem(key).catch(() => undefined);
    if (stored === text) return;
    await (text === null ? localStore.removeItem(key) : localStore.setItem(key, text));
  });

/** Settings, flags and ids of this app alone, under `LocalStorageKeys` and a few first-run flags. */
export const LocalStorage = {
  async get<T = unknown>(key: string): Promise<T | undefined> {
    if (key !== TOKEN) await latest.get(key)?.catch(() => undefined);
    const text = await localStore.getItem(key);
    if (!text) return undefined;
    try {
      return JSON.parse(text);
    } catch {
      return undefined; // a damaged entry counts as never written
    }
  },
  set(key: string, value: unknown): Promise<void> {
    if (value === undefined) return LocalStorage.remove(key);
    const text = JSON.stringify(value);
    return key === TOKEN ? localStore.setItem(key, text) : write(key, text);
  },
  remove: (key: string): Promise<void> => (key === TOKEN ? localStore.removeItem(key) : write(key, null)),
  async clear(): Promise<void> {
    await LocalStorage.clearUserData();
    await inTurn(signedInKeys, () => localStore.multiRemove(signedInKeys));
  },
  clearUserData: (): Promise<void> => localStore.removeItem(TOKEN),
};
