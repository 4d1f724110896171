/*
 * Exercises the search service from request to mapped answer against a sandbox shop. Each test
 * opens its shop first, since language, currency and index names depend on it, and then compares
 * answers with one another or with the sandbox's catalogue. Some tests make the sandbox fail or
 * change its stock midway, to see how the service copes. The last one checks the index names of
 * the client directly.
 */
import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import { CMSProductRail } from '#/models/CMSProductRail';
import { startShop } from '#/testing/startShop';
import { logger } from '#/utils/logger';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { promotions } from '../../../sandbox/catalogue/promotionOf';
import { specialCode } from '../../../sandbox/catalogue/specialProducts';
import { MonetateAlgoliaPLPInfo } from '../recommendations/models/MonetateAlgoliaPLPInfo';
import { RecommendationActions } from '../recommendations/RecommendationActions';
import { UserSelector } from '../user/UserSelector';
import { AlgoliaClient } from './AlgoliaClient';
import { AlgoliaError } from './AlgoliaError';
import { AlgoliaService } from './AlgoliaService';
import type { SearchResponse } from './models/SearchResponse';
import { SortOrder } from './SortOrder';

const openShop = (shop: Parameters<typeof startShop>[0] = {}) =>
  startShop({ concept: 'vorn', isCustomer: false, ...shop });
/**
 * Splits at the first '=' only, so 'price=100 to 300' gives the key 'price' and the value '100 to
 * 300', and a later '=' would stay in the value.
 */
const chosen = (...texts: string[]) =>
  texts.map((text) => ({ key: text.split('=', 1)[0], value: text.slice(text.indexOf('=') + 1) }));
/**
 * Maps each option of a facet to its count. A facet that is not in the answer gives an empty
 * object rather than an error.
 */
const countsOf = ({ facets }: SearchResponse, facet: string) =>
  Object.fromEntries(
    facets.find(({ key }) => key === facet)?.options.map(({ key, count }) => [key, count]) ?? [],
  );

// Spies on shared objects such as `ConfigHelper` and `UserSelector` would otherwise carry over
// into the next test.
afterEach(() => jest.restoreAllMocks());

test('a listing is ordered, narrowed and named by what was chosen', async () => {
  await openShop();
  // The category chosen here replaces the 'women' of the request, which is why the answer is named
  // Dresses.
  const facets = chosen('sort=price-high-to-low', 'categoryFacetValue.en=women-dresses', 'price=100 to 300');
  const answer = await AlgoliaService.getSearchResults({ categoryId: 'women', facets });
  expect(answer).toMatchObject({ categoryName: 'Dresses', brandName: 'Women', imageFormat: 'PORTRAIT' });
  const prices = answer.products.map(({ price }) => Number(price));
  // With fewer than three different prices, the check of the order below would prove little.
  expect(new Set(prices).size).toBeGreaterThan(2);
  // Checks range and order in one go. `filter` makes a copy, so `sort` leaves `prices` as it was
  // received.
  expect(prices).toEqual(prices.filter((price) => price >= 100 && price <= 300).sort((a, b) => b - a));
  expect(answer.products.every(({ allCategories }) => allCategories.includes('women-dresses'))).toBe(true);
  // The sort choice opens the list of facets and the price closes it; later tests cut off or skip
  // these two.
  expect([answer.facets[0].key, answer.facets.at(-1)?.key]).toEqual(['sort', 'price']);
});

test('a chosen facet keeps the counts of its other values, under the choices of the other facets', async () => {
  await openShop();
  const search = (...texts: string[]) =>
    AlgoliaService.getSearchResults({ categoryId: 'women', facets: chosen(...texts) });
  const [small, smallAndDark] = await Promise.all([
    search('sizeSystem.en=S'),
    search('color.en=Black', 'sizeSystem.en=S', 'color.en=Blue'),
  ]);
  const colors = countsOf(small, 'color.en');
  // Black and Blue are chosen in the second search only, yet the colour counts must match: a
  // facet's own choices do not narrow its counts, while the size S narrows both.
  expect(countsOf(smallAndDark, 'color.en')).toEqual(colors);
  // Values of one facet widen the result: with 12 black and 5 blue products in S, the total would
  // be 17.
  expect(smallAndDark.totalHits).toBe(colors.Black + colors.Blue);

  const types = countsOf(await AlgoliaService.getSearchResults({}), 'type.en');
  // The last option is the rarest only if options come by falling count. Choosing it narrows the
  // products most, so counts that wrongly followed the choice would show.
  const rarest = Object.keys(types).at(-1);
  const ofOneType = await AlgoliaService.getSearchResults({ facets: chosen(`type.en=${rarest}`) });
  expect(countsOf(ofOneType, 'type.en')).toEqual(types);
});

test.each([
  ['en', 'Clearance', 'New'],
  ['ar', 'تصفية', 'جديد'],
] as const)(
  'goods on clearance are found by who asks for them, and offered to nobody else (%s)',
  async (language, clearance, other) => {
    await openShop({ language });
    const badge = `badge.title.${language}`;
    const badgesUnder = async (title: string) =>
      countsOf(await AlgoliaService.getSearchResults({ facets: chosen(`${badge}=${title}`) }), badge);
    expect(await badgesUnder(clearance)).toMatchObject({ [clearance]: expect.any(Number) });
    expect(await badgesUnder(other)).toMatchObject({ [other]: expect.any(Number) });
    // A chosen badge keeps the counts of the other badges, so clearance would be listed here if it
    // were not held back on purpose.
    expect(await badgesUnder(other)).not.toHaveProperty([clearance]);
  },
);

test('every option that a listing offers finds as many products as it promises, in Arabic too', async () => {
  await openShop({ language: 'ar' });
  const { facets, categoryName } = await AlgoliaService.getSearchResults({ categoryId: 'women' });
  expect(categoryName).toBe('النساء');
  const offered = facets.filter(({ key }) => key !== 'sort' && key !== 'price');
  // Keeps the loop below from passing with hardly a facet to try.
  expect(offered.length).toBeGreaterThan(8);
  for (const { key, options } of offered)
    for (const { key: value, count } of options.slice(0, 2)) {
      // Each option is searched alone, because its promised count holds for the category without
      // further choices.
      const { totalHits } = await AlgoliaService.getSearchResults({
        categoryId: 'women',
        facets: [{ key, value }],
      });
      // Key and value stand on both sides so that a failure names the option at fault.
      expect([key, value, totalHits]).toEqual([key, value, count]);
    }
});

test('a category that names its facets gets those, in their order; its children come in theirs', async () => {
  await openShop();
  const { facets } = await AlgoliaService.getSearchResults({ categoryId: 'women-shoes' });
  // The slice drops the sort choice at the front and the price at the end, which the category does
  // not name.
  expect(facets.map(({ title }) => title).slice(1, -1)).toEqual(['Shoe size', 'Colour', 'Brand', 'Discount']);
  expect(await AlgoliaService.getSubCategoryInformation({ categoryId: 'women' })).toMatchObject({
    'women-dresses': 1,
    'women-tops': 2,
  });
});

// Covers quotes, a percent sign and a backslash, then two texts beyond the limit of 512 bytes: 300
// emoji make 1200 bytes, and 170 repeats of 17 bytes make 2890. The test name shows only the index
// of the row, as the texts are long.
test.each(['"dress" & 50% \\ off', '👗'.repeat(300), 'dress فستان '.repeat(170)])(
  'any text can be searched (%#)',
  async (query) => {
    await openShop();
    await expect(AlgoliaService.getSearchResults({ query })).resolves.toBeDefined();
  },
);

test('a listing does without its category, and tells a shopper in plain words when the search is down', async () => {
  const { sandbox } = await openShop();
  jest.spyOn(logger, 'error').mockImplementation(() => {});
  // Only the lookup of the category record fails here. The products must still come, with an empty
  // name and the square format in place of what the record would give.
  await sandbox.answer({ path: '/objects', status: 500 });
  const answer = await AlgoliaService.getSearchResults({ categoryId: 'women' });
  expect(answer).toMatchObject({ category: null, categoryName: '', imageFormat: 'SQUARE' });
  expect(answer.products).toHaveLength(20);

  // An outage, a login page sent with status 200, a blocked request and a refusal must all end in
  // the same error and the same plain text.
  for (const fault of [
    { status: 503 },
    { status: 200, body: '<html>Log in to use this network</html>' },
    { status: 400, body: '<html>Request blocked</html>' },
    { status: 403, body: { message: 'Forbidden' } },
  ]) {
    await sandbox.answer({ path: '/queries', times: 1, ...fault });
    // Turns the rejection into a value. A search that succeeds by mistake then fails the
    // `AlgoliaError` check instead of passing unnoticed.
    const failure = await AlgoliaService.getSearchResults({ categoryId: 'women' }).catch((error) => error);
    expect(failure).toBeInstanceOf(AlgoliaError);
    expect(failure.message).toBe(I18nService.t('common:genericError'));
  }

  await sandbox.answerAsUsual();
  // The name is back, so neither the missing record nor the failures were remembered.
  expect((await AlgoliaService.getSearchResults({ categoryId: 'women' })).categoryName).toBe('Women');
});

test('the same search again shows what has changed since', async () => {
  const { sandbox } = await openShop();
  // Sends the identical query each time, so an answer kept from the first call would return the
  // same code and fail the test.
  const first = async () => (await AlgoliaService.getSearchResults({ query: 'dress' })).products[0].id;
  const code = await first();
  await sandbox.call('POST', '/stock', { code });
  expect(await first()).not.toBe(code);
});

test('the search box is offered products, categories, queries and pages, and nothing for no text', async () => {
  const { sandbox } = await openShop();
  await AlgoliaService.getSuggestions({ query: '' });
  // An empty query is answered before any search starts, so the sandbox must have seen no request.
  expect(await sandbox.requests('/search/1')).toEqual([]);

  const { products, categories } = await AlgoliaService.getSuggestions({ query: 'dres' });
  expect(products).toHaveLength(5);
  expect(products[0].displayName).toContain('<em>Dress</em>');
  expect(categories).toContainEqual(
    expect.objectContaining({ id: 'women-dresses', url: expect.stringMatching(/\.png$/) }),
  );
  const { querySuggestions } = await AlgoliaService.getSuggestions({ query: 'maxi', querySuggestions: true });
  expect(querySuggestions.map(({ query }) => query)).toContain('maxi dress');
  expect((await AlgoliaService.getSuggestions({ query: 'offers' })).userData[0].redirect).toMatch(
    /\/offers$/,
  );
});

// Expected currencies of bundles, favourites and rails, in that order. Bundles swap only INR for
// its symbol, favourites take the symbol everywhere, which is empty for AED, and rails keep the
// code.
test.each([
  ['ae', ['AED', '', 'AED']],
  ['in', ['₹', '₹', 'INR']],
])(
  'in %s bundles, favourites and rails find their products, each with its currency',
  async (country, currencies) => {
    await openShop({ concept: 'orvella', country });
    const codes = (['plain', 'soldOut'] as const).map((role) => specialCode('orvella', role));
    const facetFilters = codes.map((code) => `objectID:${code}`);
    const bundle = await AlgoliaService.getBundleSearchResults({
      facets: chosen(`allPromotions.en=${promotions.bundle.code}-orvella`),
    });
    const favourites = await AlgoliaService.getModularResults({ facetFilters, isFavAlgoliaRequest: true });
    const { products: many } = await AlgoliaService.getSearchResults({ pageSize: 25 });
    // Makes a rail of 1025 filters, of which only the first 25 match a product; the long list must
    // neither fail nor lose one of them.
    const unknown = Array.from({ length: 1000 }, (_, place) => `objectID:unknown${place}`);
    const longRail = await AlgoliaService.getProductRailsResult([
      ...many.map(({ id }) => `objectID:${id}`),
      ...unknown,
    ]);
    const rail = ObjectMapper.deserializeArray(
      CMSProductRail,
      await AlgoliaService.getProductRailsResult(facetFilters),
    );

    expect(bundle.products.every(({ bundlePrice }) => Number(bundlePrice) > 0)).toBe(true);
    // Only the found ids are sorted, so `codes` must already be in ascending order.
    expect(favourites.products.map(({ id }) => id).sort()).toEqual(codes);
    expect(longRail).toHaveLength(25);
    // The sold-out product is left out of a rail, though favourites still show it.
    expect(rail.map(({ code, badges }) => [code, badges[0].title])).toEqual([[codes[0], 'Essential']]);
    expect([
      bundle.products[0].currencyCode,
      favourites.products[0].currencyCode,
      rail[0].currencyType,
    ]).toEqual(currencies);
    // A bundle product also carries a record for a rail, which must agree with it on price and
    // currency.
    const [{ price: value, currencyCode: currencyIso, cmsProductRail }] = bundle.products;
    expect(ObjectMapper.deserialize(CMSProductRail, cmsProductRail).price).toMatchObject({
      value,
      currencyIso,
    });
    // No codes must mean no products, since a search without filters would match everything.
    expect((await AlgoliaService.getModularResults({ facetFilters: [] })).products).toEqual([]);
  },
);

// The city's ending needs both Saudi Arabia and an order without a replica, and the employee
// replica needs both an employee and the discount order.
test.each([
  ['sa', SortOrder.Relevance, false, '_riyadh'],
  ['ae', SortOrder.Relevance, false, ''],
  ['sa', SortOrder.Discount, false, '_by_desc_percentageDiscount'],
  ['sa', SortOrder.Discount, true, '_by_desc_employeeDiscount'],
])(
  'in %s, ordered by %s (employee: %s), the index ends in "%s"',
  async (country, order, isEmployee, ending) => {
    const { store } = await openShop({ country });
    jest.spyOn(UserSelector, 'isEmployee').mockReturnValue(isEmployee);
    // The experiment is on and a city is set in all rows, so in the row for 'ae' the country alone
    // keeps the ending empty.
    jest.spyOn(ConfigHelper, 'isMonetateBasedAlgoliaIndexEnabled').mockReturnValue(true);
    jest.spyOn(ConfigHelper, 'getAlgoliaPostFixValueForCity').mockImplementation((city) => `_${city}`);
    store.dispatch(
      RecommendationActions.getABTestReRankPLPAlgoliaInfoDone(new MonetateAlgoliaPLPInfo({ city: 'riyadh' })),
    );
    expect(AlgoliaClient.getIndexForProduct(order)).toBe(
      ConfigHelper.getAlgoliaConfig().productIndex + ending,
    );
    // A full page shows that the index can really be searched, which the comparison of names does
    // not.
    expect((await AlgoliaService.getSearchResults({ order })).products).toHaveLength(20);
  },
);
