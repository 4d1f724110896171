import type { Cart } from '#/features/cart/models/Cart';

/** Whether a basket has come to hold a product, or more pieces of one, that it did not hold before. */
export const holdsMore = (now: Cart, before: Cart): boolean =>
  now.cartEntries.some(({ productCode }) => now.chosenPieces(productCode) > before.chosenPieces(productCode));
