import { buildSettings } from '../settings/buildSettings';
import { secureItems } from './secureItems';

const changedKey = 'app_state_changed';
const ownCode = () => (buildSettings.CONCEPT ?? '').toLowerCase();

/**
 * The secure store that the group's apps share. Which apps know the latest signed-in state stands in one
 * entry: their codes, joined by "$".
 */
export const RNKeychain = {
  get: (key: string): Promise<string | null> => secureItems.get(key),
  set: (key: string, value: string): Promise<void> => secureItems.set(key, value),
  delete: (key: string): Promise<void> => secureItems.delete(key),

  async createUserAccount(userName: string, _password: string, isFacebook: boolean): Promise<void> {
    await secureItems.set('account_name', userName);
    await secureItems.set('account_is_facebook', String(isFacebook));
  },
  isFbLogin: async (): Promise<boolean> => (await secureItems.get('user_type')) === 'USER_FB',

  /** "true": this app changed the shared state, so every other app has to catch up. */
  async saveUserData(changed: string): Promise<void> {
    if (changed === 'true') await secureItems.set(changedKey, ownCode());
  },
  /** "false": this app has caught up. */
  async updateUserData(changed: string): Promise<void> {
    if (changed !== 'false') return;
    const codes = (await secureItems.get(changedKey))?.split('$') ?? [];
    if (!codes.includes(ownCode())) await secureItems.set(changedKey, [...codes, ownCode()].join('$'));
  },
  async checkAppRefresh(): Promise<boolean> {
    const codes = await secureItems.get(changedKey);
    return !!codes && !codes.split('$').includes(ownCode());
  },
};
