import { startShop } from '#/testing/startShop';
import { AlgoliaService } from './AlgoliaService';

test('a category has products, filters and a name', async () => {
  await startShop({ isCustomer: false, concept: 'vorn' });
  const answer = await AlgoliaService.getSearchResults({
    categoryId: 'women',
    facets: [{ key: 'color.en', value: 'Black' }],
  });
  expect([answer.categoryName, answer.products[0].color]).toEqual(['Women', 'Black']);
});
