import { SearchUtils } from '#/features/search/SearchUtils';
import { SearchLinks } from './SearchLinks';

const facet = (key: string, value: string) => ({ key, value });

test.each([
  [
    '/search?q=shoes:sort:price-asc:brand:Acme&price=10,50',
    'shoes',
    [facet('sort', 'price-asc'), facet('brand', 'Acme'), facet('price', '10 to 50')],
    undefined,
  ],
  ['/search?q=%3Abrand%3AB%26C%20Home%3F&text=x', undefined, [facet('brand', 'B&C Home?')], undefined],
  [
    '/c/women-shoes?q=:brand:Home & Living:color:Red',
    undefined,
    [facet('brand', 'Home & Living'), facet('color', 'Red')],
    'women-shoes',
  ],
  ['/search?q=:brand:A%2526B', undefined, [facet('brand', 'A&B')], undefined],
  ['%2Fsearch%3Fq%3Ddress%26index%3Dx', 'dress', [], undefined],
  [
    '/b/acme?q=:index:price-revers&sizeRank=<=5&discount=10,30#top',
    undefined,
    [
      facet('sort', 'price-high-to-low'),
      facet('sizeRank', '<=5'),
      facet('percentageDiscount', 'percentageDiscount:10 to 30'),
    ],
    'acme',
  ],
  ['/shop-women?sort=new', undefined, [], 'women'],
  ['/search?q=100%&price&discount=&%E0%A4%A', '100%', [], undefined],
  ['/help?q=shoes', undefined, [], undefined],
])('%s asks a listing for "%s"', (link, query, facets, categoryId) => {
  expect(SearchLinks.getSearchParameters(link)).toEqual({ query, facets, categoryId });
});

test.each(['BUY 2', 'HOME&GARDEN', 'DEAL#1', '50%', 'Eid: 20% off', '2 = 1?'])(
  'the link of the promotion "%s" finds it again',
  (code) => {
    const { facets } = SearchLinks.getSearchParameters(SearchUtils.searchPromotionUrl(code));
    expect(facets.map(({ value }) => value)).toEqual([code]);
  },
);
