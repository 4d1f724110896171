import * as SecureStore from 'expo-secure-store';
import { buildSettings } from '../settings/buildSettings';

const group = buildSettings.APP_GROUPS;

const options: SecureStore.SecureStoreOptions = {
  // Readable while the phone is locked: an app that starts just then would take the shopper for signed out.
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK,
  // On iOS the group's apps read and write the same entries.
  ...(group && { accessGroup: group }),
};

export const secureItems = {
  get: (key: string): Promise<string | null> => SecureStore.getItemAsync(key, options),
  set: (key: string, value: string): Promise<void> => SecureStore.setItemAsync(key, value, options),
  delete: (key: string): Promise<void> => SecureStore.deleteItemAsync(key, options),
};
