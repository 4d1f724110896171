import { SearchLinks } from '#/links/SearchLinks';
import type { SuggestionFacts } from './suggestionsOf';
import { suggestionsOf } from './suggestionsOf';

const facts = (url: string): SuggestionFacts => ({
  category: { name: 'Dresses', url },
  colour: 'Red',
  size: '',
  brand: '',
  language: 'en',
  isRTL: false,
});

test.each([
  ['/women/my%20clothing/dresses/c/women-clothing-dresses', ['my clothing', 'Dresses', 'Red Dresses']],
  ['/women/clothing/c/dresses', ['Dresses', 'Red Dresses']],
  ['/c/beauty-Makeup', ['Dresses']],
  ['/women/%E0%/dresses/c/women-dresses', undefined],
])('the chips of %s', (url, titles) => {
  expect(suggestionsOf(facts(url))?.map(({ title }) => title)).toEqual(titles);
});

test('the listing reads out of each link what the chip says', () => {
  const chips = suggestionsOf({ ...facts('/a/b/c/women-dresses'), size: '2XL+', brand: 'A&B: #1 = ?' }) ?? [];
  expect(chips.map(({ link }) => SearchLinks.getSearchParameters(link))).toMatchObject([
    { categoryId: 'women', facets: [] },
    { categoryId: 'women-dresses', facets: [] },
    { facets: [{ value: 'Red' }] },
    { facets: [{ value: '2XL+' }] },
    { facets: [{ value: 'A&B: #1 = ?' }] },
  ]);
});
