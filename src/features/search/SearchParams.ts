import type { FacetFilters } from './SearchRequest';

/** The parameters of one query, by the search service's own names. */
export interface SearchParams {
  readonly query?: string;
  readonly page?: number;
  readonly hitsPerPage?: number;
  readonly attributesToRetrieve?: readonly string[];
  readonly attributesToHighlight?: readonly string[];
  readonly facets?: readonly string[];
  readonly maxValuesPerFacet?: number;
  readonly facetFilters?: FacetFilters;
  readonly numericFilters?: readonly string[];
  /** The configuration holds the lists as their JSON text. */
  readonly tagFilters?: string | FacetFilters;
  readonly getRankingInfo?: boolean;
  readonly analytics?: boolean;
  readonly analyticsTags?: readonly string[];
  readonly clickAnalytics?: boolean;
}
