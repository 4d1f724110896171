import { UserTypes } from '#/http/HybrisConstants';
import { platformOS } from '#/platform/device/platformOS';
import { KeychainStorage } from '#/storage/KeychainStorage';
import { ANONYMOUS, isCustomer, type UserTokenRecord } from './UserTokenRecord';

const { keys } = KeychainStorage;
const isAndroid = platformOS() === 'android';

/** The user id under which Android apps of the group keep a guest. */
const androidGuest = 'Guest';
/** Android keeps it for the group's other apps. */
const facebookTokenKey = 'FACEBOOKTOKEN';

const text = async (key: string): Promise<string> => (await KeychainStorage.get(key)) ?? '';

async function writeGuest(record: UserTokenRecord): Promise<void> {
  if (isAndroid) await KeychainStorage.createUserAccount(androidGuest, '', false);
  await KeychainStorage.set(keys.anonymousToken, record.access_token ?? '');
  if (isAndroid) await KeychainStorage.set(keys.userId, androidGuest);
}

async function writeCustomer(record: UserTokenRecord, isFacebook: boolean, isApple: boolean): Promise<void> {
  const { username = '', password, facebookToken } = record;
  if (isAndroid && password) {
    await KeychainStorage.createUserAccount(username, password, isFacebook);
    if (isFacebook && facebookToken) await KeychainStorage.set(facebookTokenKey, facebookToken);
  }
  await KeychainStorage.set(keys.accessToken, record.access_token ?? '');
  await KeychainStorage.set(keys.refreshToken, record.refresh_token ?? '');
  await KeychainStorage.set(keys.userType, isFacebook ? 'USER_FB' : isApple ? 'USER_AL' : 'USER_TS');
  await KeychainStorage.set(keys.userId, username);
  await KeychainStorage.set(keys.anonymousToken, '');
}

/** The sign-in as the group's apps write and read it in the secure store. */
export const signInEntries = {
  async read(): Promise<UserTokenRecord> {
    const accessToken = await text(keys.accessToken);
    const guestToken = await text(keys.anonymousToken);
    const refreshToken = await text(keys.refreshToken);
    const userType = await text(keys.userType);
    const userId = await text(keys.userId);
    const isGuest = !userId || userId === androidGuest;
    return {
      access_token: isGuest ? guestToken : accessToken,
      refresh_token: refreshToken,
      expires_in: 1059022,
      scope: 'basic',
      token_type: 'bearer',
      user_type: userType ? UserTypes.registered : UserTypes.guest,
      username: isGuest ? ANONYMOUS : userId,
      ...(userType && { sign_in_type: userType }),
    };
  },
  write: (
    record: UserTokenRecord,
    isFacebook = record.sign_in_type === 'USER_FB' || !!record.facebookToken,
    isApple = record.sign_in_type === 'USER_AL' || !!record.appleToken,
  ): Promise<void> => (isCustomer(record) ? writeCustomer(record, isFacebook, isApple) : writeGuest(record)),
  async clear(): Promise<void> {
    const { accessToken, refreshToken, anonymousToken, userType, userId } = keys;
    for (const key of [accessToken, refreshToken, anonymousToken, userType, userId, facebookTokenKey])
      await KeychainStorage.delete(key);
  },
};
