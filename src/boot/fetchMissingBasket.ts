import { StoreProviderService } from '#/events/StoreProviderService';
import { BasketLines } from '#/features/cart/BasketLines';
import { basketAtRest } from '#/features/cart/basketAtRest';
import { CartSelector } from '#/features/cart/CartSelector';
import { UserSelector } from '#/features/user/UserSelector';

/** Asks again for a basket that did not come with the sign-in: until then the badge tells of none, or of a guest's. */
export async function fetchMissingBasket(): Promise<void> {
  const store = StoreProviderService.getStore();
  if (!store) return;
  await basketAtRest(store);
  const state = store.getState();
  const held = CartSelector.getCart(state);
  const isShown = held && CartSelector.getBasketData(state)?.code === held.code;
  if (UserSelector.getToken(state) && !isShown) await BasketLines.reload(store);
}
