import { StoreProviderService } from '#/events/StoreProviderService';
import { sumOfAmounts } from '#/utils/sumOfAmounts';
import { withDeadline } from '#/utils/withDeadline';
import { basketTurns } from './basketTurns';
import { CartFailures } from './CartFailures';
import { CartRepository } from './CartRepository';
import type { CartIds, ProductsData } from './CartRequests';
import { CartSelector } from './CartSelector';
import type { CartState } from './CartState';
import { cartCall } from './cartCall';
import { longestHold } from './longestHold';
import type { Cart } from './models/Cart';

type Goods = ProductsData['addToCartProductData'];
interface Answer {
  readonly statusCode?: string;
}

/** The basket as it was read last; nothing while that is under way or has failed: it may lack earlier additions. */
function basketIn(state: { readonly cart: CartState }, { cartId }: CartIds): Cart | undefined {
  if (CartSelector.getCartLoading(state) || CartSelector.getCartError(state)) return undefined;
  const basket = CartSelector.getBasketData(state);
  return basket?.code === cartId ? basket : undefined;
}

const piecesOf = (goods: Goods): number => sumOfAmounts(goods.map(({ quantity }) => quantity));

/** Short answers name the lines not at all or barely: the count tells whether the pieces were there before. */
const hasGrownBy = (goods: Goods, before: Cart, now: Cart): boolean =>
  now.totalUnitCount >= before.totalUnitCount + piecesOf(goods) &&
  goods.every(
    ({ productCode }) =>
      now.chosenPieces(productCode) >=
      before.chosenPieces(productCode) + piecesOf(goods.filter((it) => it.productCode === productCode)),
  );

const pause = 2000;

/** The basket as it is now. The line that has lost an answer may need a moment. */
async function readAgain(ids: CartIds, repeats: number): Promise<Cart> {
  try {
    return await CartRepository.getCart(await cartCall(ids, { fields: 'FULL' }));
  } catch (error) {
    if (repeats === 0 || CartFailures.saysNothingWasDone(error)) throw error;
    await new Promise((end) => setTimeout(end, pause));
    return readAgain(ids, repeats - 1);
  }
}

const withBasketRefused = new WeakSet<Error>();

/**
 * Whether a busy shop has turned away an addition, and the look into the basket, too. Reloaded at once, the basket would
 * be lost here as well, and nothing could tell whether the next addition is in it.
 */
export const isBasketRefused = (failure: unknown): boolean =>
  failure instanceof Error && withBasketRefused.has(failure);

/**
 * Sends goods to a basket. When the answer is lost, the basket itself tells whether they are in, or the shopper would
 * add them once more. In doubt the addition has failed. Only the same goods from another phone, added since this one
 * last read the basket, can pass for them.
 */
export const addOnce = (ids: CartIds, goods: Goods, send: () => Promise<Answer>): Promise<Answer> =>
  basketTurns.follow(async (isAlone) => {
    const state = StoreProviderService.getStore()?.getState();
    const isSent = StoreProviderService.isNetworkConnected();
    try {
      return await send();
    } catch (error) {
      const before = isSent && !CartFailures.saysNothingWasDone(error) ? basketIn(state, ids) : undefined;
      if (!before) throw error;
      const isBusy = CartFailures.isShopBusy(error);
      const now = await withDeadline(readAgain(ids, isBusy ? 0 : 3), longestHold).catch((unread: unknown) => {
        if (isBusy && CartFailures.isShopBusy(unread)) withBasketRefused.add(error as Error);
        return undefined;
      });
      if (now && isAlone() && hasGrownBy(goods, before, now)) return { statusCode: 'SUCCESS' };
      throw error;
    }
  });
