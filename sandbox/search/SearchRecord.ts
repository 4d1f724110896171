import type { StockBook } from '../catalogue/stockBook';

/** One record of a search index. */
export interface SearchRecord {
  readonly objectID: string;
  /** The words that find it, as `wordsOf` gives them. */
  readonly words: readonly string[];
  /** Those of its name, which count for more. */
  readonly nameWords?: readonly string[];
  /** It lies in no category: a listing without words leaves it out, unless it asks for its code. */
  readonly needsQuery?: boolean;
  /** What filters compare and count, by key. */
  readonly facets: Readonly<Record<string, readonly string[]>>;
  /** Further values that a filter finds and no count lists: the shade beside its family. */
  readonly unlisted?: SearchRecord['facets'];
  readonly numbers: Readonly<Record<string, number>>;
  /** Brands by which a storefront narrows a shared index. */
  readonly tags: readonly string[];
  /** The attributes that a hit carries; only made for hits that are sent. */
  attributes(origin: string): Record<string, unknown>;
  /** The same record with today's stock. */
  stocked?(book: StockBook): SearchRecord;
}
