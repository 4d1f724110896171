import type { FacetSelection } from './FacetSelection';

export type SearchLanguage = 'en' | 'ar';

/** Filters "key:value" of which all must hold; of an inner list, one. */
export type FacetFilters = readonly (string | readonly string[])[];

/** What every kind of search is asked with; each reads the members that it needs. */
export interface SearchRequest {
  readonly query?: string;
  /** The service sets it. */
  readonly language?: SearchLanguage;
  /** Deeper categories join the codes of their path with "-". */
  readonly categoryId?: string;
  readonly facets?: readonly FacetSelection[];
  /** From 0. */
  readonly page?: number;
  readonly pageSize?: number;
  /** A `SortOrder`; any other text counts as relevance. */
  readonly order?: string;
  /** A listing's fixed filters, which the shopper does not see. */
  readonly facetFilter?: FacetFilters;
  /** Asks for queries in place of products. */
  readonly querySuggestions?: boolean;
  /** The products of a modular list, each as "objectID:<code>". */
  readonly facetFilters?: readonly string[];
  /** Leaves out of a modular list what cannot be bought or is on clearance. */
  readonly applyFilters?: boolean;
  readonly isFavAlgoliaRequest?: boolean;
}
