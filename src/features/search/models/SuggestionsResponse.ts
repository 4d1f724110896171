import type { ProductCategory } from './ProductCategory';
import type { SuggestionProduct } from './SuggestionProduct';

/** The products and categories that the search box offers. */
export class SuggestionsResponse {
  constructor(
    readonly categories: readonly ProductCategory[] = [],
    readonly products: readonly SuggestionProduct[] = [],
    readonly totalHits = 0,
    /** A `redirect` in the first record names a page to open in their place. */
    readonly userData: readonly { readonly redirect?: string }[] = [],
    readonly queryId = '',
  ) {}

  get total(): number {
    return this.totalHits;
  }
}
