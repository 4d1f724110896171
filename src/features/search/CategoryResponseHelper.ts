/*
 * Turns a category's own facets into key and title pairs in the requested language, sorting a copy
 * by ascending priority so the response keeps its order; without a category the list is empty.
 */
import type { AllowedFacet } from './allowedFacets';
import type { AlgoliaCategoryResponse } from './models/AlgoliaCategoryResponse';
import type { SearchLanguage } from './SearchRequest';

export const CategoryResponseHelper = {
  /** The facets that a category's listing offers, in their order. */
  extractCategoryFacets: (
    category: AlgoliaCategoryResponse | undefined,
    language: SearchLanguage,
  ): AllowedFacet[] =>
    [...(category?.facets ?? [])]
      .sort((a, b) => a.priority - b.priority)
      .map(({ name, title }) => ({ key: name, title: title[language] })),
};
