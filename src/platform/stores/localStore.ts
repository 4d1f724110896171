import AsyncStorage from '@react-native-async-storage/async-storage';
import { ownToken } from './ownToken';

const tokenKey = '@token';

/** The app's private key-value store. It is a plain file, so the entry with the tokens lies in the secure store. */
export const localStore = {
  getItem: (key: string): Promise<string | null> =>
    key === tokenKey ? ownToken.get() : AsyncStorage.getItem(key),
  setItem: (key: string, value: string): Promise<void> =>
    key === tokenKey ? ownToken.set(value) : AsyncStorage.setItem(key, value),
  /** Takes along what older versions have left of the tokens in the plain file. A full disk keeps it for the next time. */
  async removeItem(key: string): Promise<void> {
    if (key !== tokenKey) return AsyncStorage.removeItem(key);
    await ownToken.set(null);
    await AsyncStorage.removeItem(key).catch(() => undefined);
  },
  multiRemove: (keys: readonly string[]): Promise<void> => AsyncStorage.multiRemove([...keys]),
};
