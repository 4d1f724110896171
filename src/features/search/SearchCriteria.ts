import type { FacetSelection } from './FilterHelper';

/** What a listing is asked to show. */
export interface SearchCriteria {
  readonly query?: string;
  readonly categoryId?: string;
  readonly facets: readonly FacetSelection[];
}
