/*
 * Builds the app's models from the raw answers of the search service. Listings, bundles and rails
 * go through `firstOf`, which insists on a first answer, and hand its hits to `hitProducts`; the
 * two suggestion transformers accept a missing answer instead. A listing also passes on the whole
 * list of answers, since those after the first carry counts for its filters. Failures go to
 * `handleError`, which chooses the message and logs the result.
 */
import { unexplainedFailure } from '#/alerts/unexplainedFailure';
import { logger } from '#/utils/logger';
import type { JsonRecord } from '#/utils/ObjectMapper';
import { AlgoliaError } from './AlgoliaError';
import { CategoryResponseHelper } from './CategoryResponseHelper';
import { FilterHelper } from './FilterHelper';
import { facetCategories, noCategory } from './facetCategories';
import { hitProducts } from './hitProducts';
import { listingFilters } from './listingFilters';
import { AlgoliaABTestData } from './models/AlgoliaABTestData';
import type { AlgoliaCategoryResponse } from './models/AlgoliaCategoryResponse';
import { BundleSearchResponse, ModularAlgoliaResponse } from './models/ProductsResponse';
import { QuerySuggestion, QuerySuggestionsResponse } from './models/QuerySuggestionsResponse';
import { SearchResponse } from './models/SearchResponse';
import { SuggestionsResponse } from './models/SuggestionsResponse';
import type { SearchAnswer, SearchAnswers } from './SearchAnswer';
import type { SearchLanguage, SearchRequest } from './SearchRequest';

function firstOf({ results }: SearchAnswers) {
  // A missing or empty result list throws, so callers can use the first answer unchecked; an
  // answer that merely has no hits passes.
  if (!results?.[0]) throw new AlgoliaError('Failed to search for products', {});
  // The defaults stand before the spread so that the answer's own values replace them.
  return { hits: [], nbHits: 0, ...results[0] };
}

/**
 * The `||` turns a missing id into an empty text, where `String` alone would give "undefined"; an
 * id of 0 becomes empty too.
 */
const extractABTestData = ({ abTestID, abTestVariantID, indexUsed }: SearchAnswer) =>
  new AlgoliaABTestData({
    abTestId: String(abTestID || ''),
    abTestVariantID: String(abTestVariantID || ''),
    indexUsed,
  });

/**
 * Takes a response class and returns its transformer, so that bundles and modular content share
 * one path; the class must accept the same constructor parts as `BundleSearchResponse`.
 */
const productsAs =
  <R>(Response: new (...parts: ConstructorParameters<typeof BundleSearchResponse>) => R) =>
  (answers: SearchAnswers, language: SearchLanguage, currency: string): R => {
    const { hits, nbHits, queryID } = firstOf(answers);
    const products = hitProducts.extractSearchProducts(hits, language, currency, queryID);
    return new Response(products, nbHits, language);
  };

/** No host answered, or one with something unreadable, such as a hotel's log-in page: these messages are for developers. */
const unanswered = ['RetryError', 'DeserializationError', 'AlgoliaError', 'MappingError', 'TypeError'];

/** A firewall, a proxy that gave up waiting or a busy gateway has answered in the service's place. */
const isForeign = ({ status, message }: Error & { readonly status?: number }): boolean =>
  [403, 408, 429].includes(status ?? 0) || /^\s*</.test(message);

function messageOf(error: unknown): string {
  if (!(error instanceof Error)) return String(error);
  // The service's own message is kept only if neither the error's name nor its status or text
  // points elsewhere: status 400 with plain text keeps it, while 403, or a text starting with "<"
  // as an HTML page does, gets the general one.
  return unanswered.includes(error.name) || isForeign(error) ? unexplainedFailure() : error.message;
}

/** Turns the search service's answers into the app's models. */
export const ResponseHelper = {
  transformQuerySuggestions: ({ hits = [], nbHits }: SearchAnswer = {}) =>
    new QuerySuggestionsResponse(
      hits.map(
        ({ popularity, query, objectID }) => new QuerySuggestion(popularity ?? 0, query ?? '', objectID),
      ),
      nbHits,
    ),

  transformSuggestions(answer: SearchAnswer | undefined, language: SearchLanguage): SuggestionsResponse {
    const { hits = [], nbHits, facets, userData, queryID = '' } = answer ?? {};
    // The facet key depends on the language, so the counts must be read with the language of the
    // request.
    const categories = facets?.[FilterHelper.categoryFacetKey(language)] ?? {};
    return new SuggestionsResponse(
      facetCategories.extractTopCategories(categories, noCategory, 5),
      hitProducts.extractSuggestedProducts(hits, language, queryID),
      nbHits,
      userData,
      queryID,
    );
  },

  transformSearchResults(
    answers: SearchAnswers,
    language: SearchLanguage,
    currency: string,
    request: SearchRequest,
    category?: AlgoliaCategoryResponse,
  ): SearchResponse {
    const page = firstOf(answers);
    const categoryFacets = CategoryResponseHelper.extractCategoryFacets(category, language);
    const filters = listingFilters.extractFacets(page, categoryFacets, language, request);
    // The merge needs all the answers: with two filtered facets `createSearchPayload` sends three
    // queries, so the first answer is the page and the next two count each facet without its own
    // choice.
    return new SearchResponse(
      hitProducts.extractSearchProducts(page.hits, language, currency, page.queryID),
      listingFilters.mergeSearchFacets(filters, answers, categoryFacets, language),
      page.nbHits,
      language,
      category,
      page.queryID,
      extractABTestData(page),
      page.userData?.[0]?.redirect,
    );
  },

  transformBundleSearchResults: productsAs(BundleSearchResponse),
  transformSearchResultsForModular: productsAs(ModularAlgoliaResponse),

  transformProductRailsResults: (
    answers: SearchAnswers,
    language: SearchLanguage,
    currency: string,
  ): JsonRecord[] => hitProducts.extractCmsRailProducts(firstOf(answers).hits, language, currency),

  /** Each category's place among its siblings. */
  transformSubCategoryInfoResults: (answers: SearchAnswers): Record<string, number> =>
    Object.fromEntries(
      firstOf(answers).hits.map(({ objectID, displayOrder }) => [objectID, displayOrder ?? 0]),
    ),

  // Returns the failure instead of throwing it, so a caller that wants to stop must throw it; the
  // original error goes along as the second argument.
  handleError(error: unknown): AlgoliaError {
    const failure = new AlgoliaError(messageOf(error), error);
    logger.error('A search failed', failure);
    return failure;
  },
};
