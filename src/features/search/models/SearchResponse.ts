import type { Filter } from '../Filter';
import type { SearchLanguage } from '../SearchRequest';
import { AlgoliaABTestData } from './AlgoliaABTestData';
import type { AlgoliaCategoryResponse } from './AlgoliaCategoryResponse';
import type { SearchProduct } from './SearchProduct';

/** One page of a listing, and what the whole listing can be filtered by. */
export class SearchResponse {
  constructor(
    readonly products: readonly SearchProduct[],
    readonly facets: readonly Filter[],
    readonly totalHits: number,
    readonly language: SearchLanguage,
    readonly category: AlgoliaCategoryResponse | null = null,
    readonly queryId = '',
    readonly algoliaABTest = new AlgoliaABTestData(),
    /** The page that a keyword stands for. */
    readonly redirect = '',
  ) {}

  get categoryName(): string {
    return this.category?.name[this.language] ?? '';
  }
  get categoryDesc(): string {
    return this.category?.desc[this.language] ?? '';
  }
  get brandName(): string {
    return this.category?.breadcrumbs[0]?.name[this.language] ?? '';
  }
  /** Can be empty: a category need not name one. */
  get imageFormat(): string {
    return this.category?.imageFormat ?? 'SQUARE';
  }
  get firstLevelCategory(): string {
    return this.category?.firstLevelCategoryCode ?? '';
  }
}
