import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { FilterKeys } from './FilterKeys';
import { facetRules } from './facetRules';
import type { SearchRequest } from './SearchRequest';

/** The chosen values by facet, in the order of choosing. */
export type FacetFiltersMap = ReadonlyMap<string, readonly string[]>;

const config = () => ConfigHelper.getAlgoliaConfig();

/** A typed search finds goods on clearance, and a listing that asks for them has them; other browsing hides them. */
function getDefaultFacetFilters({ query, categoryId, facets = [] }: SearchRequest): string[] {
  const { defaultFilters, nonClearanceFilter, clearanceFilter, clearanceFilterAr } = config();
  const showsClearance =
    !!query ||
    facets.some(({ key, value }) => [clearanceFilter, clearanceFilterAr].includes(`${key}:${value}`));
  const filters = defaultFilters.filter((filter) => !showsClearance || filter !== nonClearanceFilter);
  return categoryId ? [...filters, `${FilterKeys.AllCategories}:${categoryId}`] : filters;
}

const getDefaultNumericFilters = (): string[] => [`${FilterKeys.Price} > ${config().minimumPrice || 0}`];
const getDefaultTagFilters = (): string => config().tagFilters;
const getDefaultMaxValuesPerFacet = (): number => config().maxValuesPerFacet;

function extractFiltersFromRequest({ facets = [], language = 'en' }: SearchRequest) {
  const numericFilters: string[] = [];
  const facetFilters = new Map<string, readonly string[]>();
  for (const { key, value } of facets) {
    if (key === FilterKeys.Sort || key === facetRules.categoryFacetKey(language)) continue;
    if (key === FilterKeys.Price) numericFilters.push(`${key}:${value}`);
    else if (key === FilterKeys.Discount) numericFilters.push(value);
    else if (key === FilterKeys.SizeRank) numericFilters.push(key + value);
    else if (facetRules.isSingleSelectFacet(key)) facetFilters.set(key, [value]);
    else facetFilters.set(key, [...(facetFilters.get(key) ?? []), value]);
  }
  return { numericFilters, facetFilters };
}

const hasFilter = (filters: readonly string[], key: string): boolean =>
  filters.some((filter) => filter.includes(key));

/** A default holds for as long as the shopper has chosen nothing of its kind. */
const mergeNumericFilters = (chosen: readonly string[], defaults: readonly string[]): string[] => [
  ...chosen,
  ...[FilterKeys.Price, FilterKeys.Discount].flatMap((key) =>
    hasFilter(chosen, key) ? [] : defaults.filter((filter) => filter.includes(key)),
  ),
];

/** A request's filters in the search service's own language. */
export const requestFilters = {
  getDefaultFacetFilters,
  getDefaultNumericFilters,
  getDefaultTagFilters,
  getDefaultMaxValuesPerFacet,
  getDefaultFilters: (request: SearchRequest) => ({
    facets: [facetRules.categoryFacetKey(request.language ?? 'en')],
    facetFilters: getDefaultFacetFilters(request),
    numericFilters: getDefaultNumericFilters(),
    tagFilters: getDefaultTagFilters(),
    maxValuesPerFacet: getDefaultMaxValuesPerFacet(),
  }),
  getModularDefaultFilters: (): string[] => config().defaultFilters,

  extractFiltersFromRequest,
  hasFilter,
  mergeNumericFilters,
  getSearchFilters(request: SearchRequest) {
    const { numericFilters, facetFilters } = extractFiltersFromRequest(request);
    return {
      numericFilters: mergeNumericFilters(numericFilters, getDefaultNumericFilters()),
      facetFiltersMap: facetFilters,
      tagFilters: getDefaultTagFilters(),
    };
  },
  /** One list for each facet: any of its values will do, but every facet must be met. */
  createFiltersFromMap: (map: FacetFiltersMap): string[][] =>
    Array.from(map, ([key, values]) => values.map((value) => `${key}: ${value}`)),

  getAnalyticsTags: ({ categoryId }: SearchRequest): string[] =>
    categoryId
      ? [categoryId, I18nService.isRTL ? 'ar' : 'en', PlatformUtils.isIOS() ? 'IOS' : 'Android']
      : [],
  getFacetFiltersForSubCategoryInfo({ categoryId }: SearchRequest): string[] {
    if (!categoryId) return [];
    const codes = categoryId.split('-');
    return [`firstLevelCategoryCode:${codes[0]}`, `level:${codes.length + 1}`];
  },
};
