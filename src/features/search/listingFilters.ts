/*
 * Builds the filters of a listing in two passes. `extractFacets` makes them from the main answer,
 * and `mergeSearchFacets` then works on that list, replacing counts with those of the further
 * queries and dropping filters that are left without options. Both passes expand the allowed
 * facets in the same way, so that a filter is found again by its key. Nothing is kept between
 * calls.
 */
import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import type { AllowedFacet } from './allowedFacets';
import { Filter } from './Filter';
import { FilterHelper } from './FilterHelper';
import { FilterKeys } from './FilterKeys';
import { FilterOption } from './FilterOption';
import { facetCategories, noCategory } from './facetCategories';
import type { FacetValues, PriceStatistics, SearchAnswer, SearchAnswers } from './SearchAnswer';
import type { SearchLanguage, SearchRequest } from './SearchRequest';
import { SortOrder, SortOrderDisplayNames, SortOrderDisplayNamesAr } from './SortOrder';

const filterOf = ({ key, title }: AllowedFacet, options: readonly FilterOption[]) =>
  new Filter(key, title, FilterHelper.getTypeForFilter(key), options);

/** An index knows a facet by its bare key or by its key with the language. */
function getAllowedFacets(categoryFacets: readonly AllowedFacet[], language: SearchLanguage): AllowedFacet[] {
  // Facets named by the category replace the usual ones entirely. In English, "color" becomes
  // "color" and "color.en"; a key without counts in the answer later yields no filter.
  const usual = language === 'en' ? FilterHelper.allowedFacetsEn : FilterHelper.allowedFacetsAr;
  return (categoryFacets.length > 0 ? categoryFacets : usual).flatMap((facet) => [
    facet,
    { ...facet, key: `${facet.key}.${language}` },
  ]);
}

/**
 * Where a key is listed twice, the later entry gives the title.
 */
const findMatchingFacetFilter = (key: string, allowed: readonly AllowedFacet[]) =>
  allowed.filter((facet) => facet.key === key).at(-1);

/** In steps of ten, each with all that is reduced by so much or more; at the end what is reduced by less than ten. */
function createDiscountFilter(facet: AllowedFacet, values: FacetValues): Filter {
  // The percentage is cut to a whole number and rounded down to its ten: 33.5 gives 33, then 30,
  // and 5 gives 0.
  const counts = Object.entries(values).map(([percent, count]) => ({
    step: Math.floor(Number.parseInt(percent, 10) / 10) * 10,
    count,
  }));
  // Adds up the counts of the steps that the condition accepts, so one product is counted in
  // several options: 35 percent is in "30 or more" and also in "10 or more".
  const total = (isIn: (step: number) => boolean) =>
    counts.reduce((sum, { step, count }) => sum + (isIn(step) ? count : 0), 0);
  // Only steps that occur are offered: with 12 and 35 percent there is a 30 and a 10, but no 20.
  // The descending order puts step 0, the "less than ten" option, last.
  const steps = [...new Set(counts.map(({ step }) => step))]
    .filter((step) => step >= 0)
    .sort((a, b) => b - a);
  return filterOf(
    facet,
    steps.map((discount) =>
      discount >= 10
        ? new FilterOption(
            `${FilterKeys.Discount} >= ${discount}`,
            I18nService.t('discovery:percentageAbove', { discount }),
            total((step) => step >= discount),
          )
        : new FilterOption(
            `${FilterKeys.Discount} < 10`,
            I18nService.t('discovery:percentageLess', { discount: 10 }),
            total((step) => step < 10),
          ),
    ),
  );
}

/**
 * The value serves as both key and title. The fullest option comes first, and equal counts keep
 * the order of the answer.
 */
function createFilter(facet: AllowedFacet, values: FacetValues): Filter {
  if (facet.key === FilterKeys.Discount) return createDiscountFilter(facet, values);
  const options = Object.entries(values).map(([value, count]) => new FilterOption(value, value, count ?? 0));
  return filterOf(
    facet,
    options.sort((a, b) => b.count - a.count),
  );
}

/**
 * `count` holds a price here, not a number of products. The selected pair starts at the full
 * range; `carriedFilters` finds these two options by their keys to set a chosen price, so the keys
 * must stay in step.
 */
const createPriceFilter = ({ min, max }: PriceStatistics): Filter =>
  filterOf({ key: FilterKeys.Price, title: I18nService.t('discovery:price') }, [
    new FilterOption('min', 'Minimum', min),
    new FilterOption('max', 'Maximum', max),
    new FilterOption('selectedMin', 'Selected Minimum', min),
    new FilterOption('selectedMax', 'Selected Maximum', max),
  ]);

/**
 * The options follow the order of the members of `SortOrder`, and the best-seller order appears
 * only when the configuration enables it.
 */
function createSortFilter(language: SearchLanguage): Filter {
  const names = language === 'en' ? SortOrderDisplayNames : SortOrderDisplayNamesAr;
  return filterOf(
    { key: FilterKeys.Sort, title: I18nService.t('discovery:sort') },
    Object.values(SortOrder)
      .filter((order) => order !== SortOrder.BestSeller || ConfigHelper.isBestSellerEnabled())
      .map((order) => new FilterOption(order, names[order])),
  );
}

/** The categories one level down, by the alphabet. */
function createCategoryFilter(
  facets: SearchAnswer['facets'],
  language: SearchLanguage,
  categoryId: string,
): Filter {
  // The number of values is passed as the limit because `extractTopCategories` otherwise keeps
  // five, and it cuts before the level is checked here. Subcategories with small counts would then
  // be missing.
  const key = FilterHelper.categoryFacetKey(language);
  const values = facets?.[key] ?? {};
  const options = facetCategories
    .extractTopCategories(values, categoryId, Object.keys(values).length)
    .filter(({ id }) =>
      categoryId === noCategory
        ? facetCategories.isTopLevelCategory(id)
        : facetCategories.isSubCategoryOf(categoryId, id),
    )
    .map(({ id, title, count, url }) => Object.assign(new FilterOption(id, title, count), { url }))
    .sort((a, b) => a.title.localeCompare(b.title, language));
  return filterOf({ key, title: I18nService.t('discovery:categoriesSmall') }, options);
}

/** What a listing offers to filter by, from the counts of an answer. */
export const listingFilters = {
  /** Order, category, the allowed facets, price. */
  extractFacets(
    { facets = {}, facets_stats: statistics }: SearchAnswer,
    categoryFacets: readonly AllowedFacet[],
    language: SearchLanguage,
    request: SearchRequest,
  ): Filter[] {
    const filters = [
      createSortFilter(language),
      createCategoryFilter(facets, language, facetCategories.extractRequestCategoryId(request)),
      ...getAllowedFacets(categoryFacets, language).flatMap((facet) => {
        const values = facets[facet.key];
        return values ? [createFilter(facet, values)] : [];
      }),
    ];
    // The range replaces a facet with the same key and goes to the end. Without price statistics
    // the filters stay as they are.
    return statistics?.price
      ? [...filters.filter(({ key }) => key !== FilterKeys.Price), createPriceFilter(statistics.price)]
      : filters;
  },

  /** A facet that is filtered on takes the counts of its own query. Filters with nothing to choose go. */
  mergeSearchFacets(
    filters: readonly Filter[],
    { results = [] }: SearchAnswers,
    categoryFacets: readonly AllowedFacet[],
    language: SearchLanguage,
  ): Filter[] {
    const allowed = getAllowedFacets(categoryFacets, language);
    // The first result is the main answer, whose counts are already in the filters, so it is
    // skipped. If two further results count the same facet, the later one wins.
    const counted = new Map(results.slice(1).flatMap(({ facets = {} }) => Object.entries(facets)));
    return filters
      .map((filter) => {
        const values = counted.get(filter.key);
        const facet = findMatchingFacetFilter(filter.key, allowed);
        // A filter without counts of its own, or outside the allowed facets, passes unchanged.
        return values && facet ? createFilter(facet, values) : filter;
      })
      .filter(({ options }) => options.length > 0);
  },
};
