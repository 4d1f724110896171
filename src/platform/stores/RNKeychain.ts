import { buildSettings } from '../settings/buildSettings';
import { groupItems } from './groupItems';

const changedKey = 'app_state_changed';
const ownCode = () => (buildSettings.CONCEPT ?? '').toLowerCase();

/**
 * The secure store that the group's apps share. Which apps know the latest signed-in state stands in one
 * entry: their codes, joined by "$".
 */
export const RNKeychain = {
  get: (key: string): Promise<string | null> => groupItems.get(key),
  hasFailed: groupItems.hasFailed,
  set: (key: string, value: string): Promise<void> => groupItems.set(key, value),
  delete: (key: string): Promise<void> => groupItems.delete(key),

  async createUserAccount(userName: string, _password: string, isFacebook: boolean): Promise<void> {
    await groupItems.set('account_name', userName);
    await groupItems.set('account_is_facebook', String(isFacebook));
  },
  isFbLogin: async (): Promise<boolean> => (await groupItems.get('user_type')) === 'USER_FB',

  /** "true": this app changed the shared state, so every other app has to catch up. */
  async saveUserData(changed: string): Promise<void> {
    if (changed === 'true') await groupItems.set(changedKey, ownCode());
  },
  /** "false": this app has caught up. */
  async updateUserData(changed: string): Promise<void> {
    if (changed !== 'false') return;
    const codes = (await groupItems.get(changedKey))?.split('$') ?? [];
    if (!codes.includes(ownCode())) await groupItems.set(changedKey, [...codes, ownCode()].join('$'));
  },
  async checkAppRefresh(): Promise<boolean> {
    await groupItems.catchUp();
    const codes = await groupItems.get(changedKey);
    return !!codes && !codes.split('$').includes(ownCode());
  },
};
