import { ask } from '#/features/ask';
import { CartActions } from '#/features/cart/CartActions';
import { CartSelector } from '#/features/cart/CartSelector';
import type { ApiClientErrorDetails } from '#/http/ApiClientError';
import type { Cart } from '../../sandbox/cart/Cart';
import { startShop } from './startShop';

type Quantities = Record<string, number>;

/** `startShop` with what tests of the basket do and look at. */
export async function startBasket(shopper: Parameters<typeof startShop>[0] = { isCustomer: false }) {
  const shop = await startShop(shopper);
  const { store, sandbox } = shop;

  const ids = () => CartSelector.getCartIds(store.getState());
  const carts = () => sandbox.call<Cart[]>('GET', '/carts');

  return {
    ...shop,
    ids,
    carts,
    add: (code: string, quantity = 1) =>
      new Promise<{ success: boolean; details?: ApiClientErrorDetails }>((done) =>
        store.dispatch(
          CartActions.addToCart({
            ...ids(),
            code,
            quantity,
            callback: ({ success }, details) => done({ success, details }),
          }),
        ),
      ),
    /** As the basket's screen does when it opens. */
    load: () =>
      ask(store.dispatch, (onCallback) =>
        ids().cartId ? CartActions.getCart({ ...ids(), onCallback }) : CartActions.createCart({ onCallback }),
      ),
    /** The pieces of each product that the basket shows, once it is at rest. */
    async shown(): Promise<Quantities> {
      await shop.basketAtRest();
      const shown: Quantities = {};
      for (const { productCode, quantity } of CartSelector.getBasketData(store.getState())?.cartEntries ?? [])
        shown[productCode] = (shown[productCode] ?? 0) + quantity;
      return shown;
    },
    /** The same as the backend holds it. */
    async held(): Promise<Quantities> {
      const cart = (await carts()).find(({ code }) => code === ids().cartId);
      return Object.fromEntries(cart?.lines.map(({ code, quantity }) => [code, quantity]) ?? []);
    },
  };
}
