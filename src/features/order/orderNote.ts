import { ConfigHelper } from '#/config/ConfigHelper';
import { StoreProviderService } from '#/events/StoreProviderService';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';
import { logger } from '#/utils/logger';
import { CartFailures } from '../cart/CartFailures';
import { CartService } from '../cart/CartService';
import { UserSelector } from '../user/UserSelector';

interface BasketIds {
  readonly cartId: string;
  readonly guid: string;
}
interface Note extends BasketIds {
  readonly buyer?: string;
  readonly time: number;
}

const key = LocalStorageKeys.ORDER_OUT;
const read = () => LocalStorage.get<Note>(key);

/** In milliseconds. Later on, an email has told, and a basket may be gone because nobody came back for it. */
const longestNews = 24 * 60 * 60 * 1000;

/** For anybody else, and in any other country, the backend does not have the basket. */
function buyerNow(): string | undefined {
  const state = StoreProviderService.getStore()?.getState();
  const token = state && UserSelector.getToken(state);
  return token && `${token.username} ${ConfigHelper.getCountryCode()}`;
}

/**
 * The basket of an order that is out, in case the phone ends the app before the outcome is told. No order waits for the
 * phone's storage.
 */
export const orderNote = {
  write({ cartId, guid }: BasketIds): void {
    const note: Note = { cartId, guid, buyer: buyerNow(), time: Date.now() };
    LocalStorage.set(key, note).catch(logger.warn);
  },
  remove(): void {
    LocalStorage.remove(key);
  },

  /** Whether an earlier run has left an order behind whose basket is gone. Says so once. */
  async hasBecomeOrder(): Promise<boolean> {
    const note = await read();
    if (!note || !buyerNow()) return false;
    const isNews = () => note.buyer === buyerNow() && Date.now() - note.time < longestNews;
    let isGone = false;
    if (isNews())
      try {
        await CartService.getCart(note, 'BASIC');
      } catch (error) {
        // Without the backend's word, the next start asks again.
        if (!CartFailures.isCartNotFoundError(error)) return false;
        isGone = true;
      }
    // An order that went out meanwhile, perhaps of the same basket, has its own outcome.
    if ((await read())?.time !== note.time) return false;
    await LocalStorage.remove(key);
    return isGone && isNews();
  },
};
