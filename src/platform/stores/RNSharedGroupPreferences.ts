import { groupItems } from './groupItems';
import { localStore } from './localStore';

type Options = Readonly<Record<string, unknown>>;

const place = (key: string, group: string): string => `group:${group}:${key}`;
const securePlace = (key: string): string => `group.${key}`;

/** The key-value store of the app group. Where its apps share their secure entries, it lies among those. */
export const RNSharedGroupPreferences = {
  getItem: (key: string, group: string, _options: Options): Promise<string | null> =>
    groupItems.isShared ? groupItems.get(securePlace(key)) : localStore.getItem(place(key, group)),
  setItem: (key: string, value: unknown, group: string, _options: Options): Promise<void> =>
    groupItems.isShared
      ? groupItems.set(securePlace(key), String(value))
      : localStore.setItem(place(key, group), String(value)),
  removeItem: (key: string, group: string, _options: Options): Promise<void> =>
    groupItems.isShared ? groupItems.delete(securePlace(key)) : localStore.removeItem(place(key, group)),
};
