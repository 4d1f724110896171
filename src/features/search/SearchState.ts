import type { Filter } from './Filter';
import type { FacetSelection } from './FilterHelper';
import type { SearchCriteria } from './SearchCriteria';

/** One listing's search. Each listing has its own, see `ListingStack`. */
export interface StackSearchState {
  readonly searchCriteria: SearchCriteria;
  readonly refine: {
    /** What the last answer offers to filter by. Copy a filter before marking its options. */
    readonly filters: readonly Filter[];
    /** The chosen filters that the listing shows. */
    readonly searchActiveFilters: readonly FacetSelection[];
    /** The chosen filters while they are edited. */
    readonly refineActiveFilters: readonly FacetSelection[];
    readonly totalHits: number;
  };
  readonly subCategoryInformation: {
    /** A category's place among its siblings, by its option's key. */
    readonly data?: Readonly<Record<string, number>> | null;
    readonly stack?: string;
  };
  readonly error: { readonly refine: string };
  readonly loaders: { readonly refine: boolean };
}

export interface SearchState {
  /** A category picked on a stack opens a stack of its own, named "<stack>-<category>". */
  readonly byStack: Readonly<Record<string, StackSearchState>>;
  /** Of the newest answer. What is bought names the search that showed it, which can be an older one. */
  readonly searchQueryId: string;
  readonly loadBestSellerFilter: { readonly status: boolean };
}

export const initialStackSearchState: StackSearchState = {
  searchCriteria: { query: '', categoryId: '', facets: [] },
  refine: { filters: [], searchActiveFilters: [], refineActiveFilters: [], totalHits: 0 },
  subCategoryInformation: {},
  error: { refine: '' },
  loaders: { refine: false },
};

export const initialSearchState: SearchState = {
  byStack: {},
  searchQueryId: '',
  loadBestSellerFilter: { status: false },
};
