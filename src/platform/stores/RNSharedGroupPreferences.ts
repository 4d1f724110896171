import { Platform } from 'react-native';
import { localStore } from './localStore';
import { secureItems } from './secureItems';

type Options = Readonly<Record<string, unknown>>;

/** An iPhone's apps of one group share their secure entries, so the group's values lie there, too. */
const isShared = (group: string): boolean => Platform.OS === 'ios' && group !== '';

const place = (key: string, group: string): string => `group:${group}:${key}`;
const securePlace = (key: string): string => `group.${key}`;

/** The key-value store of the app group. */
export const RNSharedGroupPreferences = {
  getItem: (key: string, group: string, _options: Options): Promise<string | null> =>
    isShared(group) ? secureItems.get(securePlace(key)) : localStore.getItem(place(key, group)),
  setItem: (key: string, value: unknown, group: string, _options: Options): Promise<void> =>
    isShared(group)
      ? secureItems.set(securePlace(key), String(value))
      : localStore.setItem(place(key, group), String(value)),
  removeItem: (key: string, group: string, _options: Options): Promise<void> =>
    isShared(group) ? secureItems.delete(securePlace(key)) : localStore.removeItem(place(key, group)),
};
