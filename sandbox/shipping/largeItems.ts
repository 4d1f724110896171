import type { Cart, Line } from '../cart/Cart';
import { findProduct } from '../catalogue/findProduct';
import { concepts } from '../data/concepts';

const isLarge = ({ country }: Cart, { code }: Line) =>
  findProduct(country, code).product.specials?.role === 'large';

/** What of a cart comes in a delivery slot. */
export const largeItems = {
  /** The brand that schedules the delivery; none without large items. */
  brandOf(cart: Cart): string | undefined {
    const line = cart.lines.find((it) => isLarge(cart, it));
    return line && Object.keys(concepts)[Number(line.code.slice(0, 2)) - 11].toUpperCase();
  },
  areAll: (cart: Cart): boolean => cart.lines.every((line) => isLarge(cart, line)),
};
