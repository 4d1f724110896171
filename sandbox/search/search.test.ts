/** @jest-environment node */
import { prodConfig } from '#/config/prodConfig';
import { SearchUtils } from '#/features/search/SearchUtils';
import { TestPhone } from '../testPhone';

const phone = new TestPhone();
afterAll(() => phone.sandbox.close());

const ask = async (
  requests: object[],
  headers = { 'x-algolia-application-id': 'a', 'x-algolia-api-key': 'k' },
) => phone.send({ method: 'POST', url: '/search/1/indexes/*/queries', headers, payload: { requests } });

const index = 'prod_uae_dastrel_Product';

test('the colour filter lists families that have a swatch, and finds a shade by its own name too', async () => {
  const { body } = await ask([
    { indexName: index, params: { facets: ['color.ar'] } },
    { indexName: index, params: { facets: ['color.en'], facetFilters: ['color.en:Navy'] } },
  ]);
  const [all, navy] = body.results;
  const blank = Object.keys(all.facets['color.ar']).filter(
    (name) => SearchUtils.getColorCode(name) === '#FFFFFF',
  );
  expect(blank).toEqual(['أبيض']);
  expect(navy.facets['color.en']).toEqual({ Blue: navy.nbHits });
});

test("a product page's link to a size finds the same in both languages, and the filter speaks them too", async () => {
  const { body } = await ask(
    ['2-3 yrs', '2-3 سنوات'].map((size) => ({
      indexName: 'prod_uae_nimbra_Product',
      params: { facetFilters: [`sizeAll:${size}`], facets: ['sizeYear.ar'] },
    })),
  );
  const [english, arabic] = body.results;
  expect(english.nbHits).toBeGreaterThan(0);
  expect(arabic.nbHits).toBe(english.nbHits);
  expect(Object.keys(arabic.facets['sizeYear.ar'])).toContain('2-3 سنوات');
});

test('clothes and perfumes share one size filter', async () => {
  const { body } = await ask([{ indexName: index, params: { facets: ['*'] } }]);
  const { facets } = body.results[0];
  expect(Object.keys(facets['sizeSystem.en'])).toEqual(expect.arrayContaining(['XL', '50 ml']));
  expect(Object.keys(facets).filter((key) => `${key}.en` in facets)).toEqual([]);
});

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

const idsOf = async (query: string, more = {}) => {
  const { body } = await ask([
    { indexName: index, query, hitsPerPage: 1000, attributesToRetrieve: [], ...more },
  ]);
  return body.results[0].hits.map(({ objectID }: { objectID: string }) => objectID).sort();
};

test.each([
  ['احذية', 'أحذية'],
  ['احذيه', 'أحذية'],
  ['الفستان', 'فستان'],
  ['فُستان', 'فستان'],
  ['tshirt', 't-shirt'],
  ['T shirts', 't-shirt'],
  ['red DRESSES', 'red dress'],
  ['hodoie', 'hoodie'],
])('"%s" finds what "%s" finds', async (sloppy, proper) => {
  const found = await idsOf(proper);
  expect(found.length).toBeGreaterThan(0);
  expect(await idsOf(sloppy)).toEqual(found);
});

test('"men" is not found inside "women", nor "sofa" in "soft", nor anything by signs alone', async () => {
  expect(await idsOf('sofa')).toEqual([]);
  expect(await idsOf('men', { facetFilters: ['allCategories:women'] })).toEqual([]);
  expect(await idsOf('%&😀')).toEqual([]);
});

test("every storefront's indexes hold its goods, the one for favourites too", async () => {
  for (const [country, brands] of Object.entries(prodConfig))
    for (const [brand, { algolia = {} }] of Object.entries(brands)) {
      const { productIndex, favouritesProductIndex, categoryIndex, querySuggestionIndex, tagFilter } =
        algolia;
      const [listing] = (await ask([{ indexName: productIndex, tagFilters: tagFilter }])).body.results ?? [];
      const facetFilters = [`objectID:${listing?.hits[0]?.objectID}`];
      const { body } = await ask([
        { indexName: favouritesProductIndex || productIndex, facetFilters },
        { indexName: categoryIndex },
        { indexName: querySuggestionIndex || productIndex },
      ]);
      const filled = body.results?.map(({ nbHits }: { nbHits: number }) => nbHits > 0);
      expect([country, brand, filled]).toEqual([country, brand, [true, true, true]]);
    }
}, 120_000);

test('the control door sells a product out, and fills a listing to a given length', async () => {
  const control = (path: string, payload: object) =>
    phone.send({ method: 'POST', url: `/sandbox/control/${path}`, payload });
  const inStock = { facetFilters: ['inStock:1', 'badge.title.en:-Clearance'] };
  const [code] = await idsOf('abaya', inStock);
  await control('stock', { code });
  expect(await idsOf('abaya', inStock)).not.toContain(code);

  await control('search', { products: 800 });
  const listed = await idsOf('', {
    ...inStock,
    indexName: 'prod_uae_orvella_Product',
    tagFilters: [['orvella']],
  });
  expect(new Set(listed).size).toBe(800);
  await control('reset', {});
}, 120_000);

test.each([
  ['an unknown index', [{ indexName: 'prod_uae_nobody_Product' }], undefined, 404],
  ['a damaged filter', [{ indexName: index, params: { numericFilters: ['price ? 5'] } }], undefined, 400],
  ['an unknown parameter', [{ indexName: index, hitsperpage: 5 }], undefined, 400],
  ['a query of more than 512 bytes', [{ indexName: index, query: 'ف'.repeat(257) }], undefined, 400],
  ['a call without a key', [], {}, 403],
])('refuses %s', async (_name, requests, headers, status) => {
  expect(await ask(requests, headers as never)).toMatchObject({ status, body: { status, message: /./ } });
});

test.each([
  ['dastrel', 'men-shirts'],
  ['vorn', 'women-dresses'],
  ['quillon', 'living-sofas'],
  ['karvel', 'furniture'],
])(
  'the first page of %s %s shows no ware twice, and begins with a new drawing on every tile',
  async (brand, category) => {
    const params = { facetFilters: [`allCategories:${category}`] };
    const [{ hits }] = (await ask([{ indexName: `prod_uae_${brand}_Product`, params }])).body.results;
    const looks = hits.map(
      ({ thumbnailImg }: { thumbnailImg: string }) => /50x50\/(.*)\//.exec(thumbnailImg)?.[1],
    );
    expect(new Set(looks).size).toBe(20);
    expect(new Set(looks.slice(0, 6).map((look: string) => look.split('/')[0])).size).toBe(6);
  },
);
