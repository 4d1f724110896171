import type { Store } from 'redux';
import type { CartState } from './CartState';

type Shop = Pick<Store<{ readonly cart: CartState }>, 'getState' | 'subscribe'>;

/** Waits until no basket is being made, merged or fetched. */
export async function basketAtRest({ getState, subscribe }: Shop): Promise<void> {
  const isAtRest = () => !getState().cart.loaders.cart && !getState().cart.loaders.basketItems;
  // Between two steps both flags are down for a moment, so they are looked at once more after the wait.
  while (!isAtRest())
    await new Promise<void>((done) => {
      const stop = subscribe(() => {
        if (!isAtRest()) return;
        stop();
        done();
      });
    });
}
