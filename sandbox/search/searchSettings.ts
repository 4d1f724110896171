/** What tests change with `POST /sandbox/control/search`; a reset takes it back. */
export interface SearchSettings {
  /** Every product index holds just so many products, all of them in stock: a search for nothing lists them all. */
  products?: number;
  /** Attributes that the first hit of every answer lacks, such as "price" or "345WX345H". */
  firstHitWithout?: readonly string[];
  /** The experiment that answers name when they are asked for their ranking. */
  abTest?: { readonly id: number; readonly variant: number };
}

export const searchSettings = (): SearchSettings => ({});
