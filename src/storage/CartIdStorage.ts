import { LocalStorage } from './LocalStorage';
import { LocalStorageKeys } from './LocalStorageKeys';

export interface CartId {
  readonly code: string;
  readonly guid: string;
}

const guest = { guid: LocalStorageKeys.GUEST_CART_GUID, code: LocalStorageKeys.GUEST_CART_CODE };
const registered = { guid: LocalStorageKeys.REGISTER_CART_GUID, code: LocalStorageKeys.REGISTER_CART_CODE };

const read = async (keys: typeof guest | typeof registered): Promise<CartId> => ({
  guid: (await LocalStorage.get<string>(keys.guid)) ?? '',
  code: (await LocalStorage.get<string>(keys.code)) ?? '',
});

async function remove(keys: typeof guest | typeof registered): Promise<void> {
  await LocalStorage.remove(keys.guid);
  await LocalStorage.remove(keys.code);
}

/** The ids of this phone's baskets: one of the guest, one of the signed-in customer. */
export const CartIdStorage = {
  async saveCartToLocalStorage(code: string, guid: string, isRegistered: boolean): Promise<void> {
    const keys = isRegistered ? registered : guest;
    await LocalStorage.keep(keys.guid, guid);
    await LocalStorage.keep(keys.code, code);
  },
  removeUserCartFromLocalStorage: () => remove(registered),
  removeGuestCartFromLocalStorage: () => remove(guest),

  /** A guest's basket is addressed by its guid, a customer's by its code: without it there is no basket. */
  async getGuestCartId(): Promise<CartId | undefined> {
    const id = await read(guest);
    return id.guid ? id : undefined;
  },
  async getLoggedUserCartId(): Promise<CartId | undefined> {
    const id = await read(registered);
    return id.code ? id : undefined;
  },
  getCartId: (isRegistered: boolean): Promise<CartId | undefined> =>
    isRegistered ? CartIdStorage.getLoggedUserCartId() : CartIdStorage.getGuestCartId(),

  /** Whether a guest's basket waits to be taken into this new one of the customer. */
  async isMergeCart(isLoggedIn: boolean, newCartGuid: string): Promise<boolean> {
    const guestId = isLoggedIn ? await CartIdStorage.getGuestCartId() : undefined;
    return guestId !== undefined && guestId.guid !== newCartGuid;
  },
};
