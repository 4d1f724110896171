import { Filter } from '#/features/search/Filter';
import { FilterGroup } from '#/features/search/FilterGroup';
import { FilterHelper } from '#/features/search/FilterHelper';
import { FilterOption } from '#/features/search/FilterOption';
import { gridRows } from './gridRows';
import { inlineFilters } from './inlineFilters';
import { tilePrices } from './tilePrices';

const upTo = (count: number) => Array.from({ length: count }, (_, index) => index);
const facet = (key: string, options: number) =>
  new Filter(
    key,
    key,
    FilterHelper.getTypeForFilter(key),
    upTo(options).map((index) => new FilterOption(`${index}`, `${index}`)),
  );

test.each([
  [13, 'a b', '13'],
  [14, 'a b', '14 a'],
  [20, 'a b c', '14 a 6'],
  [31, 'a b c', '14 a 14 b 3'],
  [42, 'a', '14 a 28'],
])('%i products with the filters "%s" stand as "%s"', (count, keys, expected) => {
  const rows = gridRows(
    upTo(count),
    keys.split(' ').map((key) => ({ key, title: key, options: [] })),
  );
  const drawn = rows.map((row) => (row.kind === 'filter' ? row.filter.key : '#'.repeat(row.products.length)));
  expect(
    drawn
      .join('')
      .replace(/#+/g, (run) => ` ${run.length} `)
      .trim(),
  ).toBe(expected);
  for (const row of rows) if (row.kind === 'products') expect(row.products[0]).toBe(row.start);
});

describe('the filters between the products', () => {
  const category = facet('categoryFacetValue.en', 1);
  const sizes = new FilterGroup('size', 'Size', 'multiple', [facet('sizeSystem', 12), facet('sizeYear', 3)]);
  const facets = [
    facet('sort', 5),
    category,
    facet('color.en', 12),
    sizes,
    facet('fit', 1),
    facet('style', 2),
    facet('price', 4),
  ];

  test.each([
    [[], ['sort'], 'categoryFacetValue.en color.en sizeSystem style'],
    [
      ['', 'style', 'fit', 'sizeYear', 'sizeSystem'],
      ['sort'],
      'style sizeSystem categoryFacetValue.en color.en',
    ],
    [['style'], ['sort', 'style', 'size'], 'categoryFacetValue.en color.en'],
  ])('ranked %j and hidden %j are "%s"', (ranking, hidden, expected) => {
    const rows = inlineFilters({ ranking, hidden, facets, category });
    expect(rows.map(({ key }) => key).join(' ')).toBe(expected);
  });

  test('offer every size but ten of anything else, and no more of the categories', () => {
    const rows = inlineFilters({ ranking: [], hidden: ['sort', 'style'], facets, category });
    expect(rows.map(({ options, allKey }) => [options.length, allKey])).toEqual([
      [1, undefined],
      [10, 'color.en'],
      [12, 'size'],
    ]);
  });
});

test.each([
  [{ price: 99.5, wasPrice: 120, employeePrice: 80 }, false, 99.5, 120],
  [{ price: 99.5, wasPrice: 120, employeePrice: 80 }, true, 80, 99.5],
  [{ price: 99, wasPrice: 0, employeePrice: 0 }, true, 99, undefined],
  [{}, false, undefined, undefined],
])('%j for an employee (%s) costs %s in place of %s', (prices, isEmployee, price, wasPrice) => {
  expect(tilePrices(prices, isEmployee)).toEqual({ price, wasPrice });
});
