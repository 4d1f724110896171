/** A product in a basket or an order, as the engines are told of it. */
export interface CartLine {
  readonly code: string;
  readonly baseProductPK: string;
  readonly currencyISO: string;
  readonly quantity: number;
  readonly unitPrice: number;
}

/** What the engines read of an entry of a basket or an order. */
export interface BasketEntry {
  readonly hasEntries: boolean;
  readonly entries: readonly BasketEntry[];
  readonly cartEntry?: CartLine | null;
}

/** A bundle counts by its products. */
export const cartLinesOf = (entries: readonly BasketEntry[]): CartLine[] =>
  entries
    .flatMap((entry) => (entry.hasEntries ? entry.entries : entry))
    .flatMap(({ cartEntry }) => cartEntry ?? []);
