import { LocaleService } from '#/i18n/LocaleService';
import { logger } from '#/utils/logger';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { AlgoliaClient, AlgoliaFavouriteClient } from './AlgoliaClient';
import { FilterHelper } from './FilterHelper';
import { FilterKeys } from './FilterKeys';
import { AlgoliaCategoryResponse } from './models/AlgoliaCategoryResponse';
import { ModularAlgoliaResponse } from './models/ProductsResponse';
import { QuerySuggestionsResponse } from './models/QuerySuggestionsResponse';
import { SuggestionsResponse } from './models/SuggestionsResponse';
import { RequestHelper } from './RequestHelper';
import { ResponseHelper } from './ResponseHelper';
import type { SearchLanguage, SearchRequest } from './SearchRequest';

/** Runs a search in the shopper's language and currency. Whatever fails in it is logged and becomes an `AlgoliaError`. */
async function searching<T>(
  search: (language: SearchLanguage, currencyCode: string) => Promise<T>,
): Promise<T> {
  try {
    const { language, currencyCode } = await LocaleService.getLocaleHelper();
    return await search(language === 'ar' ? 'ar' : 'en', currencyCode);
  } catch (error) {
    throw ResponseHelper.handleError(error);
  }
}

const shownCurrency = async (code: string) => (code === 'INR' ? LocaleService.getCurrencySymbol(code) : code);

/** Order and category are chosen like facets, but the one picks the index and the other the listing. */
function listingRequest(request: SearchRequest, language: SearchLanguage): SearchRequest {
  const { facets = [] } = request;
  const order = facets.find(({ key }) => key === FilterKeys.Sort);
  const category = facets.find(({ key }) => key === FilterHelper.categoryFacetKey(language));
  return {
    ...request,
    language,
    order: order?.value ?? request.order,
    categoryId: category?.value ?? request.categoryId,
    facets: facets.filter((facet) => facet !== order && facet !== category),
  };
}

/** Never fails: a listing can do without its category's record. */
async function fetchCategory(categoryId: string): Promise<AlgoliaCategoryResponse | undefined> {
  try {
    const record = await AlgoliaClient.getCategory(categoryId);
    return record ? ObjectMapper.deserialize(AlgoliaCategoryResponse, record) : undefined;
  } catch (error) {
    ResponseHelper.handleError(error);
    logger.warn(`Going on without the record of the category ${categoryId}`);
    return undefined;
  }
}

/** What the search box offers for the letters typed so far: queries, or products and their categories. */
function getSuggestions(
  request: SearchRequest & { querySuggestions: true },
): Promise<QuerySuggestionsResponse>;
function getSuggestions(request: SearchRequest & { querySuggestions?: false }): Promise<SuggestionsResponse>;
async function getSuggestions(
  request: SearchRequest,
): Promise<QuerySuggestionsResponse | SuggestionsResponse> {
  const { query, order, querySuggestions } = request;
  if (!query) return querySuggestions ? new QuerySuggestionsResponse() : new SuggestionsResponse();
  return searching(async (language) =>
    querySuggestions
      ? ResponseHelper.transformQuerySuggestions(
          await AlgoliaClient.search(RequestHelper.createQuerySuggestionsPayload(request), order, true),
        )
      : ResponseHelper.transformSuggestions(
          await AlgoliaClient.search(RequestHelper.createSuggestionsPayload({ ...request, language }), order),
          language,
        ),
  );
}

/** The one way into the hosted product search. */
export const AlgoliaService = {
  getSuggestions,
  fetchCategory,

  /** One page of a listing, with its filters. */
  getSearchResults: (given: SearchRequest) =>
    searching(async (language, code) => {
      const request = listingRequest(given, language);
      const category = request.categoryId ? await fetchCategory(request.categoryId) : undefined;
      const answers = await AlgoliaClient.searchMultiple(
        RequestHelper.createSearchPayload(request),
        request.order,
      );
      return ResponseHelper.transformSearchResults(
        answers,
        language,
        await shownCurrency(code),
        request,
        category,
      );
    }),

  /** The display order of the categories one level below the request's, by their ids. */
  getSubCategoryInformation: (given: SearchRequest) =>
    searching(async (language) => {
      const request = listingRequest(given, language);
      const queries = RequestHelper.createSearchPayloadForSubCategoryInfo(request);
      return ResponseHelper.transformSubCategoryInfoResults(
        await AlgoliaClient.searchMultiple(queries, request.order, { isCategory: true }),
      );
    }),

  /** The products behind the link of a bundle or a promotion. */
  getBundleSearchResults: (request: SearchRequest) =>
    searching(async (language, code) => {
      const queries = RequestHelper.createBundlesSearchPayload({ ...request, language });
      const answers = await AlgoliaClient.searchMultiple(queries, request.order);
      return ResponseHelper.transformBundleSearchResults(answers, language, await shownCurrency(code));
    }),

  /** Products by their codes, twenty at most: favourites, or the pieces of a modular look. */
  getModularResults: (request: SearchRequest) =>
    searching(async (language, code) => {
      const { order, isFavAlgoliaRequest: isFavourite } = request;
      // An empty list of codes would be no filter at all.
      if (!request.facetFilters?.length) return new ModularAlgoliaResponse([], 0, language);
      const client = isFavourite ? AlgoliaFavouriteClient : AlgoliaClient;
      const answers = await client.searchMultiple(RequestHelper.createModularPayload(request), order, {
        isFavourite,
      });
      const currency = await LocaleService.getCurrencySymbol(code);
      return ResponseHelper.transformSearchResultsForModular(answers, language, currency);
    }),

  /** Records of `CMSProductRail` for filters "objectID:<code>". */
  getProductRailsResult: (productFilter: readonly string[]) =>
    searching(async (language, code) => {
      const answers = await AlgoliaClient.searchMultiple(
        RequestHelper.createProductRailsPayload(productFilter),
      );
      return ResponseHelper.transformProductRailsResults(answers, language, code);
    }),
};
