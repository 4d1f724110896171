import { StoreProviderService } from '#/events/StoreProviderService';
import { BasketLines } from '#/features/cart/BasketLines';
import { basketAtRest } from '#/features/cart/basketAtRest';
import { CartSelector } from '#/features/cart/CartSelector';
import { UserSelector } from '#/features/user/UserSelector';

/** Asks again for a basket that did not come with the sign-in: until then its badge tells of none. */
export async function fetchMissingBasket(): Promise<void> {
  const store = StoreProviderService.getStore();
  if (!store) return;
  await basketAtRest(store);
  const state = store.getState();
  if (UserSelector.getToken(state) && !CartSelector.getBasketData(state)) await BasketLines.reload(store);
}
