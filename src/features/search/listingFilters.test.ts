/*
 * Follows the counts of a made-up answer through `ResponseHelper` to the filters that a listing
 * offers, and checks how `FilterHelper` merges and sorts the size filters. Configuration and
 * platform are replaced by spies, which are undone after each test so that no case depends on the
 * one before.
 */
import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { Filter } from './Filter';
import { FilterHelper } from './FilterHelper';
import { FilterOption } from './FilterOption';
import { facetCategories } from './facetCategories';
import { ResponseHelper } from './ResponseHelper';
import type { FacetValues } from './SearchAnswer';

// The titles of the sort, price, category and discount filters are translated texts.
beforeAll(() => I18nService.init());
afterEach(() => jest.restoreAllMocks());

/**
 * Wraps the counts of one facet in an otherwise bare answer and returns the key and count of its
 * options. It gives undefined when the filter is not offered, as happens to one without options.
 */
function optionsOf(key: string, values: FacetValues, categoryId?: string) {
  const answers = { results: [{ facets: { [key]: values } }] };
  const { facets } = ResponseHelper.transformSearchResults(answers, 'en', 'AED', { categoryId });
  return facets.find((filter) => filter.key === key)?.options.map((option) => [option.key, option.count]);
}

// The percentages 33.5, 25, 12 and 5 fall into the steps 30, 20, 10 and 0. Going down, the counts
// add up to 1, 1 + 2 = 3 and 3 + 4 = 7, while the last option counts just the 3 below ten.
test('a discount counts what is reduced by so much or more', () => {
  expect(optionsOf('percentageDiscount', { 5: 3, 12: 4, 25: 2, 33.5: 1 })).toEqual([
    ['percentageDiscount >= 30', 1],
    ['percentageDiscount >= 20', 3],
    ['percentageDiscount >= 10', 7],
    ['percentageDiscount < 10', 3],
  ]);
});

/**
 * The data covers a title with its own "#", a hidden category, one two levels down, the same title
 * in two departments, and ids with the "ds" of the brands.
 */
const categories = {
  'women#Women#false#/c/women': 9,
  'women-tops#Tops#false#/c/women-tops': 8,
  'men#Men#false#/c/men': 7,
  'men-tops#Tops#false#/c/men-tops': 6,
  'men-tops-polos#Polos#false#/c/men-tops-polos': 5,
  'men-bags#Bags #1#false#/c/men-bags': 4,
  'men-secret#Secret#true#/c/men-secret': 4,
  'dsmen#All men#false#/c/dsmen': 3,
  'dsmen-tops#All tops#false#/c/dsmen-tops': 2,
};

// The ids are expected by the alphabet of their titles, not by count, so "All men" precedes "Men".
// Under "men", the polos are a level too deep, and "women-tops" must not match although it
// contains "men-tops".
test.each([
  [undefined, false, ['men', 'women']],
  [undefined, true, ['dsmen', 'men', 'women']],
  ['men', true, ['men-bags', 'men-tops']],
  ['dsmen', true, ['dsmen-tops']],
  ['dsmen', false, undefined],
])('under %s (many brands: %s) the categories are %j', (categoryId, hasManyBrands, ids) => {
  jest.spyOn(ConfigHelper, 'isSupportUniversalBasket', 'get').mockReturnValue(hasManyBrands);
  expect(optionsOf('categoryFacetValue.en', categories, categoryId)?.map(([id]) => id)).toEqual(ids);
});

// "Tops" has two categories and no department, so neither is named. Of the two departments called
// "Toys" the one with 3 beats the one with 2, and "kids-toys" gives way despite its 9. "Kids"
// would be sixth and falls to the limit of five.
test('the search box names five categories: of namesakes the fuller department, or none', () => {
  const namesakes = {
    'kids-toys#Toys#false': 9,
    'toys#Toys#false': 3,
    'gifts#Toys#false': 2,
    'kids#Kids#false': 1,
  };
  const top = facetCategories.extractTopCategories({ ...categories, ...namesakes }, 'noncategory');
  expect(top.map(({ id }) => id)).toEqual(['women', 'men', 'men-tops-polos', 'men-bags', 'toys']);
});

test('an answer without results is a failure', () => {
  expect(() => ResponseHelper.transformSearchResults({}, 'en', '', {})).toThrow(
    'Failed to search for products',
  );
});

const filter = (key: string, ...titles: string[]) =>
  new Filter(
    key,
    key,
    'multiple',
    titles.map((title) => new FilterOption(title, title)),
  );

// In these cases the merged filter takes the fourth place at the latest, and on an iPhone the
// category filter is gone from the result.
test.each([
  [false, 'sizeYear', 'size'],
  [false, 'a sizeYear b sizeSystem', 'a size b'],
  [false, 'a b c d sizeYear', 'a b c size d'],
  [false, 'a b c d e f sizeYear', 'a b c size d e f'],
  [true, 'a categoryFacetValue.en b sizeYear', 'a size b'],
])('(iPhone: %s) "%s" is offered as "%s"', (isIOS, given, offered) => {
  jest.spyOn(PlatformUtils, 'isIOS').mockReturnValue(isIOS);
  const filters = FilterHelper.transformSizeFilters(given.split(' ').map((key) => filter(key)));
  expect(filters.map(({ key }) => key).join(' ')).toBe(offered);
});

// "One Size" has no number and goes last. In the size system "50 ml" stays before "4 x 6", as
// given, because numbers are not compared there.
test('sizes go by their letters, then by their numbers, but not those of the size system', () => {
  const letters = ['50 ml', 'M', '3XL', 'XS', '2XL', 'XL', '4 x 6', 'L', 'S', 'XXS'];
  const sizes = [filter('sizeYear', '10-11 yrs', 'One Size', '2-3 yrs'), filter('sizeSystem', ...letters)];
  expect(
    FilterHelper.mergeSizeFilters(sizes).map(({ options }) => options.map(({ title }) => title)),
  ).toEqual([
    ['2-3 yrs', '10-11 yrs', 'One Size'],
    ['XXS', 'XS', 'S', 'M', 'L', 'XL', '2XL', '3XL', '50 ml', '4 x 6'],
  ]);
});
