/*
 * Checks the built storefront records as a whole: that they exist where a brand is served, that
 * their slot lists come out in the right order, and that they do not share mutable lists. Expected
 * values are mostly written out by hand, so a change in a shared helper shows up here even when no
 * brand file was touched.
 */
import { homeRegions } from '#/platform/settings/appIdentity';
import { type Brand, brands } from './brands';
import { prodConfig } from './prodConfig';

// Only the currency and the product index are compared, and other fields may hold anything. For
// orvella in India, prod_omp_india_orvella_Product contains the expected _orvella_Product.
test.each(Object.entries(brands))('%s has a record in every country it serves', (brand, { served }) => {
  for (const country of served)
    expect(prodConfig[country][brand as Brand]).toMatchObject({
      currencyISO: expect.anything(),
      algolia: { productIndex: expect.stringContaining(`_${brand}_Product`) },
    });
});

test('a brand can be built for the regions where its storefront has a record', () => {
  // The United Arab Emirates stand for the whole gcc region. The order of these keys matters,
  // because the region arrays are compared in order.
  const first = { gcc: prodConfig.ae, in: prodConfig.in, bh: prodConfig.bh, qa: prodConfig.qa };
  const regionsOf = (brand: string) =>
    Object.entries(first).flatMap(([region, storefronts]) => (brand in storefronts ? [region] : []));
  // The brands are taken from homeRegions itself, so a brand is checked only if it is listed
  // there.
  expect(homeRegions).toEqual(
    Object.fromEntries(Object.keys(homeRegions).map((brand) => [brand, regionsOf(brand)])),
  );
});

test('where a dinar or a rial buys a lot, goods for less than one can be found', () => {
  const records = [prodConfig.kw, prodConfig.bh, prodConfig.om].flatMap((country) => Object.values(country));
  // A record without a minimum price counts as 0 and passes.
  expect(records.filter(({ algolia }) => (algolia?.minimumPrice ?? 0) >= 1)).toEqual([]);
});

const department = (word: string) => `nimbrakw-DeptPage-${word}-v2-`;
/**
 * Letters are compared as text and both ends are included, so 'A' to 'C' gives Section3ASlot,
 * Section3BSlot and Section3CSlot.
 */
const sections = (from: string, to: string) =>
  [...'ABCDEFGHIJKLMNO'].filter((l) => l >= from && l <= to).map((l) => `Section3${l}Slot`);

test.each([
  [
    'a home page',
    prodConfig.kw.tamsik?.allowedSlots,
    'homepage',
    [
      'HomePageRotatingBannerSlot-tamsikkw-Homepage',
      'HTML-strip',
      'HomePage-USP-Message',
      'TVGCarouselTextComponent',
      'tamsikkw-Section3ASlot-Homepage',
      'tamsikkw-Section3BSlot-Homepage',
      'tamsikkw-Section3CSlot-Homepage',
      'Review-Banner-Card',
      'tamsikkw-Section3DSlot-Homepage',
      'Buy-It-Again-Rail',
      'tamsikkw-Section3ESlot-Homepage',
      'TVGStrandsComponent',
      'TVGWebPageComponent',
    ],
  ],
  [
    'a department page',
    prodConfig.kw.nimbra?.allowedSlots,
    'toysDepartmentSlotList',
    [
      `${department('toys')}DepartmentSlots`,
      'Monetate-Promo-Strip',
      `${department('toys')}HomePageRotatingBannerSlot`,
      'HTML-strip',
      `${department('toys')}USPMessagesSlot`,
      'nimbrakw-DeptPage-USPMessagesSlot',
      ...sections('A', 'C').map((name) => department('toys') + name),
      'Review-Banner-Card',
      `${department('toys')}Section3DSlot`,
      'Buy-It-Again-Rail',
      ...sections('E', 'O').map((name) => department('toys') + name),
      'nimbrakw-SocialMediaSlot-Homepage',
    ],
  ],
  [
    'an older department page',
    prodConfig.kw.tamsik?.allowedSlots,
    'boysDepartmentSlotList',
    [
      'tamsikkw-boys-departmentPageRotatingBannerSlot',
      'HTML-strip',
      'tamsikkw-boys-departmentpage-productCarousal1Slot',
      'tamsikkw-boys-departmentpage-productCarousal2Slot',
      'tamsikkw-boys-departmentpage-productCarousal3Slot',
      'Review-Banner-Card',
      'Buy-It-Again-Rail',
      'tamsikkw-boys-departmentPageCentreRowBannerSlot',
    ],
  ],
])('%s lists its slots in order', (_name, slots, page, expected) => {
  // Other pages are ignored, but the array itself must match in length and order.
  expect(slots).toMatchObject({ android: { [page]: expected } });
});

test('storefronts share no list, so a careless reader spoils one at most', () => {
  // vorn sets no modes of its own, and Kuwait names one array for both platforms, so this fails
  // unless the lists are copied on the way.
  const modes = prodConfig.kw.vorn?.supportedPaymentModes as { ios: string[]; android: string[] };
  modes.ios.push('EMI');
  expect(modes.android).not.toContain('EMI');
  expect(JSON.stringify(prodConfig.kw.tamsik?.supportedPaymentModes)).not.toContain('EMI');
});

test('no sentence of a storefront is English in Arabic', () => {
  const left: string[] = [];
  // Stringify serves as a walk through the nested values and its text is thrown away. The replacer
  // must return the value, or the walk would not go deeper.
  JSON.stringify(prodConfig, (_key, value) => {
    const { en, ar } = value ?? {};
    // Three letters, a space and two more count as a sentence: 'Free shipping' does, 'e.g 840'
    // does not.
    const isSentence = typeof en === 'string' && /[a-z]{3} [a-z]{2}/i.test(en);
    if (isSentence && typeof ar === 'string' && !/[\u0600-\u06ff]/.test(ar)) left.push(ar);
    return value;
  });
  expect(left).toEqual([]);
});
