import { groupItems } from './groupItems';
import { leavable } from './leavable';
import { ownName } from './ownName';
import { ownToken } from './ownToken';

const changedKey = 'app_state_changed';
const items = leavable(groupItems);

/**
 * The secure store that the group's apps share. Which apps know the latest signed-in state stands in one
 * entry: their names, joined by "$".
 */
export const RNKeychain = {
  ...items,
  /** Entries of its own are written from the app's token. */
  hasFailed: (): boolean => groupItems.hasFailed() || (items.hasLeft() && ownToken.hasFailed()),
  catchUp: groupItems.catchUp,

  async createUserAccount(userName: string, _password: string, isFacebook: boolean): Promise<void> {
    await items.set('account_name', userName);
    await items.set('account_is_facebook', String(isFacebook));
  },
  isFbLogin: async (): Promise<boolean> => (await items.get('user_type')) === 'USER_FB',

  /** "true": this app changed the shared state, so every other app has to catch up. */
  async saveUserData(changed: string): Promise<void> {
    if (changed === 'true') await items.set(changedKey, ownName());
  },
  /** "false": this app has caught up. */
  async updateUserData(changed: string): Promise<void> {
    if (changed !== 'false') return;
    const codes = (await items.get(changedKey))?.split('$') ?? [];
    if (!codes.includes(ownName())) await items.set(changedKey, [...codes, ownName()].join('$'));
  },
  async checkAppRefresh(): Promise<boolean> {
    const codes = await items.get(changedKey);
    return !!codes && !codes.split('$').includes(ownName());
  },
};
