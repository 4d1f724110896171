import { ConfigHelper } from '#/config/ConfigHelper';
import { StoreProviderService } from '#/events/StoreProviderService';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';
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

/** Whatever is noted later is of an order that this run has sent, which has its own outcome. */
const runStart = Date.now();

/** For anybody else, and in any other country, the backend does not have the basket. */
function buyerNow(): string | undefined {
  const state = StoreProviderService.getStore()?.getState();
  const token = state && UserSelector.getToken(state);
  return token && `${token.username} ${ConfigHelper.getCountryCode()}`;
}

const isGone = (basket: BasketIds): Promise<boolean> =>
  CartService.getCart(basket, 'BASIC').then(() => false, CartFailures.isCartNotFoundError);

/**
 * The basket of an order that is out, in case the phone ends the app before the outcome is told. No order waits for the
 * phone's storage.
 */
export const orderNote = {
  write({ cartId, guid }: BasketIds): void {
    const note: Note = { cartId, guid, buyer: buyerNow(), time: Date.now() };
    // On a full disk, too, it takes the place of an earlier run's.
    LocalStorage.keep(key, note);
  },
  remove(): void {
    LocalStorage.remove(key);
  },

  /**
   * Whether an earlier run has left an order behind whose basket is gone. Says so once. Undefined while nobody knows: a
   * slow bank may yet take it.
   */
  async hasBecomeOrder(): Promise<boolean | undefined> {
    const note = await read();
    if (!note || note.time >= runStart) return false;
    if (!buyerNow()) return undefined;
    const isNews = () => note.buyer === buyerNow() && Date.now() - note.time < longestNews;
    const wasNews = isNews();
    if (wasNews && !(await isGone(note))) return undefined;
    // An order that went out meanwhile, perhaps of the same basket, has its own outcome.
    if ((await read())?.time !== note.time) return false;
    await LocalStorage.remove(key);
    return wasNews && isNews();
  },
};
