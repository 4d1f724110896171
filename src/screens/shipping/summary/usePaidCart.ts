import { useState } from 'react';
import { CartSelector } from '#/features/cart/CartSelector';
import type { Cart } from '#/features/cart/models/Cart';
import { useModel } from '#/features/modelSelector';

/** The cart as the payment step has left it. Until this visit was billed, the stored one is of an earlier checkout. */
export function usePaidCart(wasBilled: boolean): Cart | undefined {
  const stored = useModel(CartSelector.getBillingDetails)?.cart;
  // A new billing call empties the stored one, and may fail.
  const [kept, keep] = useState<Cart>();
  if (wasBilled && stored?.code && stored !== kept) keep(stored);
  return kept;
}
