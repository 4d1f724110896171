import { BasketLines } from '#/features/cart/BasketLines';
import type { Cart } from '#/features/cart/models/Cart';

/** Over all cards and bundles. Gifts do not count: one may be a piece of a product that is paid for. */
const chosenPieces = ({ cartEntries }: Cart, code: string): number =>
  BasketLines.piecesOf(cartEntries.filter((entry) => entry.updateable && entry.productCode === code));

/** Whether a basket has come to hold a product, or more pieces of one, that it did not hold before. */
export const holdsMore = (now: Cart, before: Cart): boolean =>
  now.cartEntries.some(
    ({ productCode }) => chosenPieces(now, productCode) > chosenPieces(before, productCode),
  );
