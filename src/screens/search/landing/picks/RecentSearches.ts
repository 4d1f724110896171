import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';
import { logger } from '#/utils/logger';

const key = LocalStorageKeys.RECENT_SEARCHES;
const kept = 5;

const logged = (error: unknown) => logger.warn('The recent searches are out of reach', error);

async function read(): Promise<readonly string[]> {
  const stored = await LocalStorage.get(key).catch(logged);
  return Array.isArray(stored) ? stored.filter((text) => typeof text === 'string') : [];
}

/** The texts last searched on this phone, new ones first. Never fails: a search can do without them. */
export const RecentSearches = {
  read,
  /** A text that is there already keeps its place. The writing is not waited for. */
  async add(text: string): Promise<readonly string[]> {
    const before = await read();
    const after = (before.includes(text) ? before : [text, ...before]).slice(0, kept);
    LocalStorage.set(key, after).catch(logged);
    return after;
  },
  clear: (): Promise<void> => LocalStorage.remove(key),
};
