import { randomUUID } from '#/platform/device/random';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';

export const AnalyticsUtils = {
  /** By this token the search service knows the phone, signed in or not. Nothing when it cannot be kept. */
  async getUniqueUserId(): Promise<string | undefined> {
    try {
      const stored = await LocalStorage.get<string>(LocalStorageKeys.ALGOLIA_UNIQUE_USER_ID);
      if (stored) return stored;
      const token = randomUUID();
      await LocalStorage.set(LocalStorageKeys.ALGOLIA_UNIQUE_USER_ID, token);
      return token;
    } catch {
      return undefined;
    }
  },
};
