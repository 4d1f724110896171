import * as SecureStore from 'expo-secure-store';
import { buildSettings } from './buildSettings';

// On iOS the access group lets the sibling apps read the same entries.
const options = buildSettings.APP_GROUPS ? { accessGroup: buildSettings.APP_GROUPS } : {};

export const secureItems = {
  get: (key: string): Promise<string | null> => SecureStore.getItemAsync(key, options),
  set: (key: string, value: string): Promise<void> => SecureStore.setItemAsync(key, value, options),
  delete: (key: string): Promise<void> => SecureStore.deleteItemAsync(key, options),
};
