import type { Cart } from '../cart/Cart';
import { findProduct } from '../catalogue/findProduct';
import { concepts } from '../data/concepts';

const isLarge = (country: string, code: string) =>
  findProduct(country, code).product.specials?.role === 'large';

/** What of a cart comes in a delivery slot. */
export const largeItems = {
  isLarge,
  /** The brand that schedules the delivery; none without large items. */
  brandOf(cart: Cart): string | undefined {
    const line = cart.lines.find(({ code }) => isLarge(cart.country, code));
    return line && Object.keys(concepts)[Number(line.code.slice(0, 2)) - 11].toUpperCase();
  },
  areAll: ({ country, lines }: Cart): boolean => lines.every(({ code }) => isLarge(country, code)),
};
