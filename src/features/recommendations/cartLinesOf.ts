import type { Entries } from '../cart/models/Entries';

export type CartLine = Entries['cartEntry'];

/** The products of a basket or an order: a bundle counts by its items, a line without a product not at all. */
export const cartLinesOf = (entries: readonly Entries[]): CartLine[] =>
  entries.flatMap(({ items }) => items.map(({ cartEntry }) => cartEntry)).filter(({ code }) => code);
