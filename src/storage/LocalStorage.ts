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

/** What a full disk has refused holds for the run; null is a removal. */
const refused = new Map<string, string | null>();

/** A full disk takes no write, not even of what it has already. Without a text the entry goes. */
const write = (key: string, text: string | null, mustLast = false): Promise<void> =>
  inTurn([key], async () => {
    const stored = await localStore.getItem(key).catch(() => undefined);
    try {
      if (stored !== text) await (text === null ? localStore.removeItem(key) : localStore.setItem(key, text));
      refused.delete(key);
    } catch (error) {
      if (mustLast) throw error;
      refused.set(key, text);
    }
  });

/** Settings, flags and ids of this app alone, under `LocalStorageKeys` and a few first-run flags. */
export const LocalStorage = {
  async get<T = unknown>(key: string): Promise<T | undefined> {
    if (key !== TOKEN) await latest.get(key)?.catch(() => undefined);
    const held = refused.get(key);
    const text = held === undefined ? await localStore.getItem(key) : held;
    if (!text) return undefined;
    try {
      return JSON.parse(text);
    } catch {
      return undefined; // a damaged entry counts as never written
    }
  },
  /** Fails where the disk is full. */
  set(key: string, value: unknown): Promise<void> {
    if (value === undefined) return LocalStorage.remove(key);
    const text = JSON.stringify(value);
    return key === TOKEN ? localStore.setItem(key, text) : write(key, text, true);
  },
  /** For what the shopper goes on with at once: on a full disk it lasts for the run, as a removal does. */
  keep: (key: string, value: unknown): Promise<void> => write(key, JSON.stringify(value) ?? null),
  remove: (key: string): Promise<void> => (key === TOKEN ? localStore.removeItem(key) : write(key, null)),
  async clear(): Promise<void> {
    await LocalStorage.clearUserData();
    await inTurn(signedInKeys, async () => {
      await localStore.multiRemove(signedInKeys);
      for (const key of signedInKeys) refused.delete(key);
    });
  },
  clearUserData: (): Promise<void> => localStore.removeItem(TOKEN),
};
