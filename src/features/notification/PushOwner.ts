import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import { sdks } from '#/platform/vendors/sdks';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';

interface Owner {
  readonly userId: string;
  /** Pushes were switched off by the app, not by the shopper. */
  readonly isSilenced?: boolean;
}

const read = () => LocalStorage.get<Owner>(LocalStorageKeys.PUSH_OWNER);
const write = (owner?: Owner) => LocalStorage.set(LocalStorageKeys.PUSH_OWNER, owner);
const isSame = ({ userId }: Owner, other: string) => userId.toLowerCase() === other.toLowerCase();

/**
 * The customer for whom the backend may have this phone on its list. Only their token takes it off again, and that
 * may be gone first: the sign-in ran out, a sibling app signed out, there was no line. Then the phone itself turns
 * their pushes away until they are back.
 */
export const PushOwner = {
  adding: (userId: string): Promise<void> => write({ userId }),
  async removed(userId: string): Promise<void> {
    const owner = await read();
    if (!owner || !isSame(owner, userId)) return;
    // An answer that was late for the sign-out.
    if (owner.isSilenced) await sdks.push.setSubscription(true);
    await write();
  },

  /** Call it when another shopper may have taken over. */
  async followShopper(areAllowed: () => Promise<boolean>): Promise<void> {
    const owner = await read();
    if (!owner) return;
    const isBack = isSame(owner, await HybrisAuthenticationService.getUserId());
    const mustChange = owner.isSilenced ? isBack : !isBack && (await areAllowed());
    if (!mustChange) return;
    await sdks.push.setSubscription(isBack);
    await write({ userId: owner.userId, isSilenced: !isBack });
  },

  isSilenced: async (): Promise<boolean> => (await read())?.isSilenced === true,
  /** Whoever holds the phone has asked for pushes. */
  overrule: async (): Promise<void> => ((await PushOwner.isSilenced()) ? write() : undefined),
};
