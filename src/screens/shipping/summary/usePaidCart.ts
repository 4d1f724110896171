import { useState } from 'react';
import { CartSelector } from '#/features/cart/CartSelector';
import type { Cart } from '#/features/cart/models/Cart';
import { useModel } from '#/features/modelSelector';

/** The cart as the payment step has left it, once the shopper has been there. */
export function usePaidCart(): Cart | undefined {
  const stored = useModel(CartSelector.getBillingDetails)?.cart;
  // A new billing call empties the stored one, and may fail.
  const [kept, keep] = useState<Cart>();
  if (stored?.code && stored !== kept) keep(stored);
  return kept;
}
