import type { SearchProduct } from '#/features/search/models/SearchProduct';
import type { SearchResponse } from '#/features/search/models/SearchResponse';

/** The pages of one search that a listing holds. */
export interface Results {
  /** Names the search: see `SearchSelector.getResultsKey`. */
  readonly key: string;
  /** More than its text or category narrows it. */
  readonly isFiltered: boolean;
  readonly products: readonly SearchProduct[];
  /** The next one to ask for. */
  readonly page: number;
  /** The last one; it also tells about the category. */
  readonly answer?: SearchResponse;
  readonly isAsking: boolean;
  /** Stays until the page is asked for again. */
  readonly error: string;
}
