import { localStore } from './localStore';

type Options = Readonly<Record<string, unknown>>;

const place = (key: string, group: string) => `group:${group}:${key}`;

/** The key-value store of the app group. */
export const RNSharedGroupPreferences = {
  getItem: (key: string, group: string, _options: Options): Promise<string | null> =>
    localStore.getItem(place(key, group)),
  setItem: (key: string, value: unknown, group: string, _options: Options): Promise<void> =>
    localStore.setItem(place(key, group), String(value)),
  removeItem: (key: string, group: string, _options: Options): Promise<void> =>
    localStore.removeItem(place(key, group)),
};
