import type { Store } from 'redux';
import { sumOfAmounts } from '#/utils/sumOfAmounts';
import { withDeadline } from '#/utils/withDeadline';
import { ask } from '../ask';
import { basketTurns } from './basketTurns';
import { CartActions } from './CartActions';
import { CartFailures } from './CartFailures';
import type { CartIds } from './CartRequests';
import { CartSelector } from './CartSelector';
import { CartService } from './CartService';
import type { CartState } from './CartState';
import { longestHold } from './longestHold';
import type { Cart } from './models/Cart';
import type { Entries } from './models/Entries';

type Shop = Pick<Store<{ readonly cart: CartState }>, 'dispatch' | 'getState'>;
/** `held` counts the pieces of the line that are in the basket by then. */
type Change = (line: CartIds & { readonly entryNumber: number }, held: number) => Promise<void>;

const idsOf = ({ code, guid }: Cart): CartIds => ({ cartId: code, guid });

/** Brings the store up to date, with a new basket where the old one is gone. A failure shows in the store too. */
function reload({ dispatch, getState }: Shop) {
  const cart = CartSelector.getCart(getState());
  return ask(dispatch, (onCallback) =>
    cart ? CartActions.getCart({ ...idsOf(cart), onCallback }) : CartActions.createCart({ onCallback }),
  );
}

/** Asks the backend: what the store holds may be from before a change that was made elsewhere. */
async function currentCart(shop: Shop): Promise<Cart> {
  const known = CartSelector.getCart(shop.getState());
  try {
    if (known) return await CartService.getCart(idsOf(known));
  } catch (error) {
    if (!CartFailures.isCartError(error)) throw error;
  }
  const outcome = await reload(shop);
  const cart = outcome?.status && CartSelector.getCart(shop.getState());
  if (!cart) throw outcome?.message ? new Error(outcome.message) : CartFailures.unusable();
  return cart;
}

/**
 * The lines of one product, in the order of their numbers: a free piece of it is a line of its own.
 * Each line is given as its cards, over which a promotion may spread it.
 */
function linesOf(entries: readonly Entries[], productCode: string): Entries[][] {
  const cards = entries.filter((it) => it.productCode === productCode);
  const numbers = [...new Set(cards.map((it) => it.entryNumber))].sort((one, other) => one - other);
  return numbers.map((number) => cards.filter((it) => it.entryNumber === number));
}

const piecesOf = (cards: readonly Entries[]): number => sumOfAmounts(cards.map(({ quantity }) => quantity));

const changeLine = (
  shop: Shop,
  productCode: string,
  place: number,
  change: Change,
  pieces?: number,
): Promise<Entries | undefined> =>
  basketTurns.run(async () => {
    const cart = await currentCart(shop);
    const cards = linesOf(cart.cartEntries, productCode)[place] ?? [];
    const entry = cards.find(({ quantity }) => quantity === pieces) ?? cards.at(0);
    try {
      if (entry) await change({ ...idsOf(cart), entryNumber: entry.entryNumber }, piecesOf(cards));
      return entry;
    } finally {
      await reload(shop);
    }
  });

/**
 * Changes lines of the basket. The backend renumbers them after each removal, so changes go one after the other, and
 * each finds its line when its turn comes: by the product, and by the place among that product's lines. A change ends
 * when the store has been reloaded. It gives the line as it was, nothing when that is no longer in the basket, or fails
 * with the call's error.
 */
export const BasketLines = {
  reload,
  linesOf,
  piecesOf,

  /**
   * How many pieces the line holds in the backend, where another phone may have changed it. What is added after the
   * question is not counted. It fails when the answer is long in coming.
   */
  count: ({ getState }: Shop, productCode: string, place: number): Promise<number> =>
    basketTurns.run(async () => {
      const known = CartSelector.getCart(getState());
      if (!known) throw CartFailures.unusable();
      const { cartEntries } = await withDeadline(CartService.getCart(idsOf(known)), longestHold);
      return piecesOf(linesOf(cartEntries, productCode)[place] ?? []);
    }),

  /** Takes so many pieces, those of one card, out of the line; all of them unless said otherwise. */
  remove: (shop: Shop, productCode: string, place = 0, pieces = Number.POSITIVE_INFINITY) =>
    changeLine(
      shop,
      productCode,
      place,
      (line, held) =>
        held > pieces
          ? CartService.updateProductQuantity({ ...line, qty: held - pieces })
          : CartService.deleteProductFromCart(line),
      pieces,
    ),

  /** `qty` counts all pieces of the line, also where a promotion shows them in several cards. */
  setQuantity: (shop: Shop, productCode: string, qty: number, place = 0) =>
    changeLine(shop, productCode, place, (line) => CartService.updateProductQuantity({ ...line, qty })),
};
