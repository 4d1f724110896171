import { RNKeychain } from '#/platform/stores/RNKeychain';
import { storeOS } from '#/platform/stores/storeOS';

const isIOS = storeOS() === 'ios';

const keys = {
  accessToken: isIOS ? 'access_token' : 'USERACCESSTOKEN',
  refreshToken: isIOS ? 'refresh_token' : 'REFRESHTOKEN',
  userId: 'user_id',
  userType: 'user_type',
  anonymousToken: isIOS ? 'anonymous_token' : 'ACCESSTOKEN',
  appStateChanged: 'app_state_changed',
} as const;

/** A store that cannot be read counts as empty, one that cannot be written is left as it was. */
async function quietly<T, N>(call: () => Promise<T>, neutral: N): Promise<T | N> {
  try {
    return await call();
  } catch {
    return neutral;
  }
}

/** What the sibling apps on the same phone may know: tokens, who is signed in and how. */
export const KeychainStorage = {
  keys,
  set: (key: string, value: string) => quietly(() => RNKeychain.set(key, value), undefined),
  get: async (key: string) => (await quietly(() => RNKeychain.get(key), undefined)) ?? undefined,
  delete: (key: string) => quietly(() => RNKeychain.delete(key), undefined),
  /** Whether some entry seems empty in this start only because it could not be read. */
  hasFailed: RNKeychain.hasFailed,
  /** Whether this app keeps its sign-in to itself, instead of sharing it with its siblings. */
  hasLeft: RNKeychain.hasLeft,
  leave: RNKeychain.leave,
  rejoin: RNKeychain.rejoin,
  /** What the siblings have, also while this app keeps to itself. */
  getShared: async (key: string) => (await quietly(() => RNKeychain.shared.get(key), undefined)) ?? undefined,
  createUserAccount: (userName: string, password: string, isFacebook: boolean) =>
    quietly(() => RNKeychain.createUserAccount(userName, password, isFacebook), undefined),
  isLoggedInUser: async () => !!(await KeychainStorage.get(keys.accessToken)),
  isFbLogin: () => quietly(() => RNKeychain.isFbLogin(), false),
  isAppleLogin: async () => (await KeychainStorage.get(keys.userType)) === 'USER_AL',

  // These three tell the group's apps about each other; their failures reach the caller.
  saveUserData: (changed: string) => RNKeychain.saveUserData(changed),
  updateUserData: (changed: string) => RNKeychain.updateUserData(changed),
  checkAppRefresh: () => RNKeychain.checkAppRefresh(),
  /** On Android, before anything shared is read after a return. */
  catchUp: () => RNKeychain.catchUp(),
};
