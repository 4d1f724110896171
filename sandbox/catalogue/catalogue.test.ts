/** @jest-environment node */
import { concepts } from '../data/concepts';
import { departmentsOf } from '../data/departments';
import { storefrontOfSite } from '../storefront';
import { TestPhone } from '../testPhone';
import { catalogueOf, everythingOf } from './catalogueOf';
import { makeCatalogue } from './makeCatalogue';
import { productAnswer } from './productAnswer';
import { reviewsOf } from './reviewsOf';

/** Keys without which a phone cannot read a product, by the key of their record; "[]" marks records of a list. */
const requiredKeys: Readonly<Record<string, readonly string[]>> = {
  badges: ['code', 'title'],
  'categories[]': ['code'],
  stock: ['stockLevel'],
  'galleryImages[]': ['index'],
  'classifications[]': ['code', 'features'],
  'features[]': ['code', 'name', 'comparable', 'range', 'featureValues'],
  'featureValues[]': ['value'],
  'reviews[]': ['id', 'date', 'rating', 'reviewUsefulCount', 'reviewNonUsefulCount'],
  principal: ['name', 'uid'],
  reviewSummary: [
    'oneStartRatingCount',
    'twoStartRatingCount',
    'threeStartRatingCount',
    'fourStartRatingCount',
    'fiveStartRatingCount',
    'totalReview',
  ],
  'productReferences[]': ['referenceType', 'target'],
};

/** The paths of everything that is missing or has no value. */
function gapsIn(value: unknown, key: string): string[] {
  // Entries are judged under the list's key plus "[]", so those of reviews meet the rule for
  // 'reviews[]'. An empty list has no gaps.
  if (Array.isArray(value)) return value.flatMap((entry) => gapsIn(entry, `${key}[]`));
  // Only undefined, null and NaN count as gaps here. Zero, false and an empty string pass as real
  // values.
  if (typeof value !== 'object' || value === null)
    return value === undefined || value === null || Number.isNaN(value) ? [key] : [];
  // Rules are found by the nearest key alone, so a record called stock must have stockLevel at
  // whatever depth it sits. The test is for presence: a key that is there but undefined is caught
  // by the recursion below instead.
  const missing = (requiredKeys[key] ?? [])
    .filter((name) => !(name in value))
    .map((name) => `${key}.${name}`);
  return [...missing, ...Object.entries(value).flatMap(([name, inner]) => gapsIn(inner, name))];
}

test('a brand has the same goods at every start, each with a code of its own', () => {
  const departments = departmentsOf('orvella', 'ae');
  const goods = makeCatalogue('orvella', departments);
  // Calling makeCatalogue directly matters: everythingOf keeps what it has made, so asking it
  // twice would compare a list with itself.
  expect(makeCatalogue('orvella', departments)).toEqual(goods);
  expect(new Set(goods.map(({ code }) => code)).size).toBe(goods.length);
  expect(goods.length).toBeGreaterThan(200);
});

test.each(Object.keys(concepts))('phones can read all products of %s', (concept) => {
  const country = concept === 'elphin' ? 'bh' : 'kw';
  // The storefront comes from orvella's site in that country with only the concept swapped, so
  // each brand is read through the same site settings.
  const viewer = {
    storefront: { ...storefrontOfSite(`orvella${country}`), concept },
    language: 'ar',
    origin: 'http://127.0.0.1',
  } as const;
  // everythingOf also covers the special products that lists leave out. Each product is answered
  // in its first colour.
  const gaps = everythingOf({ concept, country }).flatMap((product) =>
    gapsIn(productAnswer({ product, variant: product.colors[0] }, viewer), product.code),
  );
  expect(gaps).toEqual([]);
});

// Each pair fills the two parameters and both %s in the title. India is tried for orvella only.
test.each([...Object.keys(concepts).map((concept) => [concept, 'ae']), ['orvella', 'in']])(
  'no two goods of %s in %s share a name',
  (concept, country) => {
    const goods = everythingOf({ concept, country });
    for (const language of ['en', 'ar'] as const) {
      const names = goods.map(({ name }) => name[language]);
      // indexOf finds the first place of a name, so only repeats remain: in A, B, A the last A is
      // at 2 but found at 0.
      expect(names.filter((name, place) => names.indexOf(name) !== place)).toEqual([]);
    }
  },
);

test('a product can be asked for by its size, and its colour tells the sizes', async () => {
  const phone = new TestPhone();
  await phone.authenticate({ grant_type: 'client_credentials' });
  const dress = catalogueOf({ concept: 'dastrel', country: 'kw' })[0];
  // The second colour and its second size are taken so that an answer falling back on the first
  // would fail.
  const [, color] = dress.colors;
  const path = `/v2/dastrelkw/en/products/${color.sizes[1].code}`;

  const { body: product } = await phone.commerce('GET', path);
  const isChosen = ({ isSelected }: { isSelected: boolean }) => isSelected;
  // The one-element array also checks the length: exactly one colour may be selected.
  expect(product.variants.filter(isChosen)).toMatchObject([{ code: color.code }]);
  expect(product.price.formattedValue).toMatch(/^KWD \d+\.\d{3}$/);

  const { body: variant } = await phone.commerce('GET', `${path}/variantDetail`);
  expect(variant).toMatchObject({ baseProduct: dress.code, colorVariantCode: color.code });
  // Here the variants are sizes of the chosen colour, while the product's own answer above lists
  // colours.
  expect(variant.variants.filter(isChosen)).toMatchObject([{ size: color.sizes[1].size }]);

  expect((await phone.commerce('GET', '/v2/dastrelkw/en/products/999')).status).toBe(404);
  await phone.sandbox.close();
});

test("a product's stars add up to its rating, and nobody reviews it twice", () => {
  // Products without reviews are left out, as dividing by zero reviews would give NaN.
  for (const product of catalogueOf({ concept: 'dastrel', country: 'ae' }).filter(
    ({ reviews }) => reviews > 0,
  )) {
    const { reviewSummary, reviews } = reviewsOf(product, 'en');
    // This relies on the summary's key order: one to five stars first, then the total, which the
    // slice drops.
    const counts = Object.values(reviewSummary).slice(0, 5);
    // Place 0 holds the one-star count, hence the plus one. Counts 0, 0, 1, 2, 1 give 3 + 8 + 5 =
    // 16 stars, an average of 4 over four reviews.
    const stars = counts.reduce((sum, count, place) => sum + count * (place + 1), 0);
    expect(Math.abs(stars / product.reviews - product.rating)).toBeLessThan(0.1);
    expect(reviews).toHaveLength(product.reviews);
    // Only reviews with a headline must have different writers; an alias may recur among the
    // others.
    const writers = reviews.filter(({ headline }) => headline).map(({ alias }) => alias);
    expect(new Set(writers).size).toBe(writers.length);
  }
});
