import { ConfigHelper } from '#/config/ConfigHelper';
import { FilterHelper } from './FilterHelper';
import type { SearchParams } from './SearchParams';
import type { SearchRequest } from './SearchRequest';

const querySuggestionAttributes = ['query', 'popularity'];
const suggestionAttributes = ['concept', '50WX50H', 'name', 'extProdType', 'extProdCode', 'itemType'];
/** The names with digits are the picture in that width and height; "sibiling" is the index's own spelling. */
const listingAttributes = [
  ...['concept', 'manufacturerName', '333WX493H', '296WX400H', '345WX345H', '410WX554H', '505WX316H'],
  ...['badge', 'name', 'wasPrice', 'price', 'employeePrice', 'showMoreColor', 'sibiling', 'reviewAvgRating'],
  ...['allCategories', 'referencesAvailable', 'itemType', 'color', 'shadeImageUrl', 'thumbnailImg'],
];
const bundleAttributes = [
  ...listingAttributes,
  ...['bundleDetails', 'childDetail', 'color', 'approvalStatus', 'inStock'],
  ...['stockWarehouseDetails', 'isConceptDelivery'],
];
const railAttributes = [
  ...listingAttributes,
  ...['color', 'manufacturerName', 'url', 'productType', 'isConceptDelivery'],
];

/** The service refuses to send more at once. */
const mostHits = 1000;

/** Writes the parameters of each kind of search. A list of them travels in one call. */
export const RequestHelper = {
  createQuerySuggestionsPayload: ({ query }: SearchRequest): SearchParams => ({
    query,
    attributesToRetrieve: querySuggestionAttributes,
    page: 0,
    hitsPerPage: 10,
  }),

  createSuggestionsPayload: (request: SearchRequest): SearchParams => ({
    query: request.query,
    page: 0,
    hitsPerPage: 5,
    getRankingInfo: false,
    attributesToHighlight: ['name'],
    attributesToRetrieve: suggestionAttributes,
    clickAnalytics: true,
    ...FilterHelper.getDefaultFilters(request),
  }),

  /** The page, then for each filtered facet what its values would count if its own choice were cleared. */
  createSearchPayload(request: SearchRequest): SearchParams[] {
    const { query, page = 0, pageSize, facetFilter = [] } = request;
    const { facetFilters: defaults, maxValuesPerFacet } = FilterHelper.getDefaultFilters(request);
    const { numericFilters, facetFiltersMap, tagFilters } = FilterHelper.getSearchFilters(request);
    const groups = FilterHelper.createFiltersFromMap(facetFiltersMap);
    const main: SearchParams = {
      query,
      page,
      hitsPerPage: pageSize || 20,
      getRankingInfo: ConfigHelper.isAlgoliaABTestEnabled(),
      attributesToRetrieve: listingAttributes,
      facets: ['*'],
      numericFilters,
      facetFilters: [...facetFilter, ...groups, ...defaults],
      tagFilters,
      maxValuesPerFacet,
      analyticsTags: FilterHelper.getAnalyticsTags(request),
      clickAnalytics: true,
    };
    const counts = Array.from(
      facetFiltersMap.keys(),
      (key, own): SearchParams => ({
        query,
        page: 0,
        hitsPerPage: 1,
        getRankingInfo: false,
        attributesToRetrieve: [],
        facets: [key],
        numericFilters,
        facetFilters: [...groups.filter((_, place) => place !== own), ...defaults],
        tagFilters,
        maxValuesPerFacet,
        analytics: false,
      }),
    );
    return [main, ...counts];
  },

  /** For the category index: the categories one level below the request's. */
  createSearchPayloadForSubCategoryInfo: (request: SearchRequest): SearchParams[] => [
    {
      query: request.query,
      page: request.page ?? 0,
      hitsPerPage: 300,
      getRankingInfo: false,
      facets: ['*'],
      numericFilters: [],
      facetFilters: FilterHelper.getFacetFiltersForSubCategoryInfo(request),
      tagFilters: [],
      maxValuesPerFacet: FilterHelper.getDefaultMaxValuesPerFacet(),
      analyticsTags: FilterHelper.getAnalyticsTags(request),
    },
  ],

  /** Only its link's filters and the lowest price narrow a bundle: what is sold out belongs to it too. */
  createBundlesSearchPayload(request: SearchRequest): SearchParams[] {
    const { numericFilters, facetFiltersMap } = FilterHelper.getSearchFilters(request);
    return [
      {
        attributesToRetrieve: bundleAttributes,
        numericFilters,
        facetFilters: FilterHelper.createFiltersFromMap(facetFiltersMap),
        hitsPerPage: request.pageSize || 48,
      },
    ];
  },

  createModularPayload: ({ facetFilters = [], applyFilters }: SearchRequest): SearchParams[] => [
    { facetFilters: [...(applyFilters ? FilterHelper.getModularDefaultFilters() : []), facetFilters] },
  ],

  createProductRailsPayload: (productFilter: readonly string[]): SearchParams[] => [
    {
      query: '',
      facetFilters: ['inStock:1', 'approvalStatus:1', productFilter],
      hitsPerPage: Math.min(productFilter.length, mostHits),
      attributesToRetrieve: railAttributes,
      analytics: true,
    },
  ],
};
