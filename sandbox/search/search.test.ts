/** @jest-environment node */
import { TestPhone } from '../testPhone';

const phone = new TestPhone();
afterAll(() => phone.sandbox.close());

const ask = async (
  requests: object[],
  headers = { 'x-algolia-application-id': 'a', 'x-algolia-api-key': 'k' },
) => phone.send({ method: 'POST', url: '/search/1/indexes/*/queries', headers, payload: { requests } });

const index = 'prod_uae_dastrel_Product';

test('filters narrow a listing, and facets count what is left', async () => {
  const facetFilters = ['allCategories:women-dresses', 'inStock:1', ['color.en: Red', 'color.en: Pink']];
  const params = { facetFilters, numericFilters: ['price:100 to 200'], facets: ['*'], hitsPerPage: 5 };
  const { body } = await ask([
    { indexName: index, query: '', params },
    {
      indexName: `${index}_by_asc_price`,
      params: new URLSearchParams({ facetFilters: JSON.stringify(facetFilters) }).toString(),
    },
  ]);
  const [main, cheapest] = body.results;

  expect(main.nbHits).toBeGreaterThan(5);
  expect(main.hits).toHaveLength(5);
  expect(main.nbPages).toBe(Math.ceil(main.nbHits / 5));
  const { Red = 0, Pink = 0, ...others } = main.facets['color.en'];
  expect([Red + Pink, others]).toEqual([main.nbHits, {}]);
  expect(main.facets_stats.price.min).toBeGreaterThanOrEqual(100);
  expect(main.facets_stats.price.max).toBeLessThanOrEqual(200);

  const prices = cheapest.hits.map(({ price }: { price: number }) => price);
  expect(prices).toEqual([...prices].sort((a, b) => a - b));
});

test('finds products by code and by words of either language, and narrows by brand', async () => {
  const [first] = (await ask([{ indexName: 'prod_uae_nimbra_Product' }])).body.results;
  const codes = first.hits.slice(0, 2).map(({ objectID }: { objectID: string }) => objectID);
  const { body } = await ask([
    { indexName: index, params: { facetFilters: [codes.map((code: string) => `objectID:${code}`)] } },
    { indexName: index, query: 'فستان', params: { tagFilters: '[["dastrel"]]' } },
    { indexName: index, query: 'dress', params: { tagFilters: '[["dastrel"]]' } },
    { indexName: index, query: 'nothing like this' },
  ]);
  const [byCode, arabic, english, none] = body.results;
  expect(byCode.hits.map(({ objectID }: { objectID: string }) => objectID).sort()).toEqual(codes.sort());
  expect(arabic.nbHits).toBeGreaterThan(10);
  expect(english.hits[0].concept.en).toBe('Dastrel');
  expect(none).toMatchObject({ hits: [], nbHits: 0 });
});

test.each([
  ['an unknown index', [{ indexName: 'prod_uae_nobody_Product' }], undefined, 404],
  ['a damaged filter', [{ indexName: index, params: { numericFilters: ['price ? 5'] } }], undefined, 400],
  ['a call without a key', [], {}, 403],
])('refuses %s', async (_name, requests, headers, status) => {
  expect(await ask(requests, headers as never)).toMatchObject({ status, body: { status, message: /./ } });
});
