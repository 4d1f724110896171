/** One record of a search index. */
export interface SearchRecord {
  readonly objectID: string;
  /** The words that find it, in lower case. */
  readonly words: string;
  /** What filters compare and count, by key. */
  readonly facets: Readonly<Record<string, readonly string[]>>;
  readonly numbers: Readonly<Record<string, number>>;
  /** Brands by which a storefront narrows a shared index. */
  readonly tags: readonly string[];
  /** The attributes that a hit carries; only made for hits that are sent. */
  attributes(origin: string): Record<string, unknown>;
}
