/*
 * Sends events through the real list of trackers in a started test shop and compares what each
 * vendor's SDK or server was given. The shop and the trackers are set up once for the whole suite,
 * and events then go to the trackers listed under the configuration of that moment. Tests steer
 * routes, platform and configuration with spies, which are taken back after each test. Shared
 * product records feed several tests, so a changed number there changes expectations further down.
 */
import { ConfigHelper } from '#/config/ConfigHelper';
import { AnalyticsActions as A } from '#/events/AnalyticsActions';
import type { TrackingAction } from '#/events/TrackingAction';
import { Entries } from '#/features/cart/models/Entries';
import { Voucher } from '#/features/cart/models/Voucher';
import { Order } from '#/features/order/models/Order';
import { SearchProduct } from '#/features/search/models/SearchProduct';
import { ProductDetail } from '#/models/ProductDetail';
import { Profile } from '#/models/Profile';
import { NavigationService } from '#/navigation/NavigationService';
import { aed } from '#/testing/cartRecords';
import { startShop } from '#/testing/startShop';
import { vendorCalls } from '#/testing/vendorCalls';
import { logger } from '#/utils/logger';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { AnalyticsService } from './AnalyticsService';
import { listedTrackers } from './trackers';

let shop: Awaited<ReturnType<typeof startShop>>;
// The trackers must be initialized first: product analytics, for one, ignores events until its
// setup is done.
beforeAll(async () => {
  shop = await startShop({ isCustomer: false });
  await AnalyticsService.initializeTrackers();
});
// Without this, a mocked route or configuration would leak into the tests that follow.
afterEach(() => jest.restoreAllMocks());

/**
 * Resolves once every listed tracker has handled the event, so expectations can follow directly.
 */
const track = ({ payload }: TrackingAction) =>
  Promise.all(listedTrackers().map((one) => one.trackEvent(payload)));
/**
 * Takes the second element of each call, which is the record for `pushEvent` but the key for a
 * bare `push`.
 */
const pushed = () => vendorCalls('tagManager').map(([, record]) => record);
/**
 * Leaves out other marketing calls, such as the logout.
 */
const marketed = () => vendorCalls('marketing').filter(([call]) => call === 'track');

/**
 * The code and the colour variant differ so that a test can show which of them a vendor receives.
 */
const shirt = {
  code: 'S1-M',
  colorVariantCode: 'S1',
  name: 'Shirt',
  concept: { name: 'Orvella' },
  brand: { name: 'Kappa' },
};
/**
 * The price of 80 lies below the base price of 100, which makes this product "discounted".
 */
const product = () =>
  ObjectMapper.deserialize(ProductDetail, { ...shirt, price: aed(80), basePrice: aed(100) });
/**
 * The former price of 40 lies below the current 99, so this hit must count as not discounted, with
 * 99 as its original price.
 */
const hit = () => new SearchProduct({ id: 'H1', name: 'Hat', concept: 'orvella', price: 99, wasPrice: 40 });
/**
 * 99.9 is the price of both shirts, so one costs 49.95.
 */
const twoShirts = { product: shirt, quantity: 2, totalPrice: aed(99.9), basePrice: aed(99.9) };
/**
 * It has no quantity, so it also tests that a missing one counts as 1.
 */
const inOffer = (name: string) => ({
  product: { ...shirt, name, code: name, colorVariantCode: name },
  totalPrice: aed(72.5),
});

test('a purchase reaches each vendor in its own form', async () => {
  // The total is 99.9 for the shirts, 145 for the bundle of two at 72.5 each, and 15 for delivery.
  // That leaves 244.9 for the goods.
  const order = ObjectMapper.deserialize(Order, {
    code: '700',
    totalPrice: aed(259.9),
    deliveryCost: aed(15),
    paymentMode: { code: 'APPLE_PAY', name: 'Apple Pay', enabled: true, threshold: 0 },
    entries: [twoShirts, { totalPrice: aed(145), entries: ['Belt', 'Bag'].map(inOffer) }],
  });
  // Voucher B has no applied value, so that the marketing expectation can show it being left out.
  const appliedVouchers = ObjectMapper.deserializeArray(Voucher, [
    { code: 'A', appliedValue: aed(10) },
    { code: 'B' },
  ]);
  await track(A.trackPurchase({ order, appliedVouchers }));

  // The two entries become three products, since the bundle is replaced by its lines. Unit prices
  // are strings here.
  expect(pushed()).toMatchObject([
    {
      event: 'TransactionCompleted',
      dimension6: 'Apple Pay Order',
      ecommerce: {
        purchase: {
          actionField: { id: '700', revenue: 259.9, shipping: 15, Absolutevalue: 'AED244.9' },
          products: [
            { id: 'S1-M', price: '49.95', quantity: 2, brand: 'Orvella - Kappa' },
            { id: 'Belt' },
            { id: 'Bag' },
          ],
        },
      },
    },
  ]);
  expect(vendorCalls('experience')).toEqual([['transaction', 259.9, 'AED', '700']]);
  // `fb_content` is compared as text, so key order and the two decimals of "72.50" count.
  // `fb_num_items` is 2, as many as the order has entries, though three items are listed.
  expect(vendorCalls('appEvents')).toMatchObject([
    [
      'logPurchase',
      259.9,
      'AED',
      {
        fb_content: JSON.stringify([
          { id: 'S1', quantity: 2, item_price: '49.95' },
          { id: 'Belt', quantity: 1, item_price: '72.50' },
          { id: 'Bag', quantity: 1, item_price: '72.50' },
        ]),
        fb_num_items: 2,
      },
    ],
  ]);
  // The shirt goes by its colour variant "S1" here, not by "S1-M" as in the tag manager, and
  // prices are numbers.
  expect(vendorCalls('attribution')).toMatchObject([
    [
      'logEvent',
      'PURCHASE',
      [
        { contentMetadata: { sku: 'S1', price: 49.95 } },
        { contentMetadata: { sku: 'Belt', price: 72.5 } },
        { contentMetadata: { sku: 'Bag', price: 72.5 } },
      ],
      { transactionID: '700', revenue: 259.9 },
    ],
  ]);
  // "Product ID" holds names: the shirt appears as "Shirt", not under either of its codes.
  const general = {
    'Product ID': ['Shirt', 'Belt', 'Bag'],
    Coupon_Code_Applied_Value: ['A'],
    Coupon_Code_Applied_Amount: ['10'],
    'Shipping mode': false,
  };
  expect(marketed()).toMatchObject([['track', 'EVENT_PURCHASE', { general }]]);
});

test('a product that goes into the basket, and a search hit among the favourites', async () => {
  // This route contains "Basket", which becomes the event name "Cart" and turns the action into
  // "Save for later".
  jest.spyOn(NavigationService, 'getCurrentScreen').mockReturnValue('BasketScreen');
  await track(A.trackAddToCart({ product: product(), quantity: 3 }));
  await track(A.trackAddToWishlist({ product: hit(), productCode: 'H1' }));
  expect(pushed()).toMatchObject([
    {
      event: 'addToCart',
      ecommerce: { currencyCode: 'AED', add: { products: [{ price: 80, quantity: 3 }] } },
    },
    { event: 'Cart', eventAction: 'Save for later', eventLabel1: 'H1' },
  ]);
  // A search hit carries no currency of its own in this test, yet AED is expected for it.
  expect(marketed()).toMatchObject([
    [
      'track',
      'EVENT_ADD_TO_CART',
      { general: { mo_quantity: 3, 'Price status': 'discounted', 'Original price': 100 } },
    ],
    [
      'track',
      'EVENT_ADD_TO_WISHLIST',
      { general: { 'Price status': 'not discounted', 'Original price': 99, mo_currency: 'AED' } },
    ],
  ]);
  // The added product is valued at its unit price of 80, not at 240 for all three. The favourite
  // has no value to sum, hence null.
  expect(vendorCalls('appEvents')).toMatchObject([
    ['logEvent', 'fb_mobile_add_to_cart', 80, { fb_content: '{"id":"S1-M","quantity":3,"item_price":80}' }],
    ['logEvent', 'fb_mobile_add_to_wishlist', null, { fb_content_id: 'H1' }],
  ]);
});

// With an offer the line's 99.9 is shared between its two pieces, which gives 49.95; without one
// 99.9 is expected.
test.each([
  [true, 49.95],
  [false, 99.9],
])(
  'a removed line (with an offer: %s) is priced at %s, on an English date',
  async (promotionApplied, mo_price) => {
    await track(A.trackRemoveFromCart(ObjectMapper.deserialize(Entries, { ...twoShirts, promotionApplied })));
    // The tag manager's item is the same in both cases: the line's total with a quantity of 1.
    expect(pushed()).toMatchObject([
      { ecommerce: { remove: { products: [{ price: 99.9, quantity: 1, brand: 'Orvella' }] } } },
    ]);
    // The pattern wants two digits, an English short month and a year, such as "05 Mar 2024".
    expect(marketed()[0][2]).toMatchObject({
      general: { mo_price },
      dates: { mo_prod_date: expect.stringMatching(/^\d\d [A-Z][a-z]{2} \d{4}$/) },
    });
  },
);

test.each([
  [true, { event: 'productListViews' }, { event: 'PDP', eventAction: 'click', eventLabel: 'Image' }],
  [false, {}, { event: 'PDP', value: 'click', type: 'Image' }],
])('the two phones’ containers get their own records (iPhone: %s)', async (isIOS, name, click) => {
  jest.spyOn(PlatformUtils, 'isIOS').mockReturnValue(isIOS);
  // The event names no list, so the list name must come from this route: "FavouriteScreen" is
  // reported as "Favourite".
  jest.spyOn(NavigationService, 'getCurrentScreen').mockReturnValue('FavouriteScreen');
  await track(A.trackProductImpressions({ products: [hit()], currentIndex: 20 }));
  await track(A.trackEvent({ event: 'PDP', eventAction: 'click', eventLabel: 'Image' }));
  const item = {
    id: 'H1',
    name: 'Hat',
    price: '99',
    brand: 'orvella',
    category: '',
    position: 20,
    list: 'Favourite',
  };
  // `toEqual` rather than `toMatchObject`, since an event name on Android's impressions or a
  // leftover variant has to fail the test.
  expect(pushed()).toEqual([{ ...name, ecommerce: { impressions: [item] } }, click]);
});

test('the configuration can silence lists and Facebook, but no product view', async () => {
  // Every event is disallowed here, so only rows that don't ask can still push.
  jest.spyOn(ConfigHelper, 'isEventDisAllowed').mockReturnValue(true);
  jest.spyOn(ConfigHelper, 'shouldDisableFacebookEventTracking').mockReturnValue(true);
  await track(A.trackProductList({ products: [hit()], currentIndex: 0 }));
  await track(A.trackProductView({ product: product() }));
  // Exactly one record: the list was silenced, while the product view has no such check.
  expect(pushed()).toMatchObject([{ screenName: 'Product' }]);
  expect(vendorCalls('appEvents')).toEqual([]);
});

test('every vendor that learns who signed in forgets it at the sign-out', async () => {
  // Outside a session the user ID is pushed as a bare key, which is the form expected below.
  jest.spyOn(ConfigHelper, 'isInGTMSession').mockReturnValue(false);
  const profile = ObjectMapper.deserialize(Profile, { uid: 'a@example.com', overview: { customerPK: 'C1' } });
  await track(A.trackSignIn({ type: 'apple', profile }));
  await track(A.trackSignOut());
  // The order matters: the user ID is set, then emptied, and only then is the loyalty ID cleared.
  expect(vendorCalls('tagManager')).toEqual([
    ['push', 'userID', 'C1'],
    ['push', 'userID', ''],
    ['pushEvent', { event: 'OpenScreen', loyaltyID: '' }, false],
  ]);
  expect(vendorCalls('attribution')).toEqual([['setIdentity', 'a@example.com'], ['logout']]);
  // Identify has to precede the captured login, and the reset comes last.
  expect(vendorCalls('productAnalytics').map(([call]) => call)).toEqual(['identify', 'capture', 'reset']);
  expect(marketed()).toMatchObject([['track', 'EVENT_LOGIN', { general: { Login_mode: 'Apple' } }]]);
  expect(vendorCalls('marketing').at(-1)).toEqual(['logout']);
});

test('an event that lacks what a vendor needs is logged, and not sent', async () => {
  const log = jest.spyOn(logger, 'error').mockImplementation();
  // The empty payload stands for an event whose required data is absent.
  await track(A.trackInitiateCheckout({} as never));
  const error = { message: 'Missing Initiate Checkout event payload' };
  // Exactly two logs, in the order in which the trackers are listed. Each tracker keeps its own
  // failure, so the first doesn't stop the second.
  expect(log.mock.calls).toMatchObject([
    [{ message: 'Failed to track Branch event', error }],
    [{ message: 'Failed to track facebook event', error }],
  ]);
  expect([...vendorCalls('attribution'), ...vendorCalls('appEvents')]).toEqual([]);
});

test('the country’s own search application takes a click, and is spared one without a token', async () => {
  // A different application ID and key show that the configuration is read when the click is sent,
  // not kept from the start.
  const config = { ...ConfigHelper.getAlgoliaConfig(), appId: 'BAHRAIN', apiKey: 'bahrain-key' };
  jest.spyOn(ConfigHelper, 'getAlgoliaConfig').mockReturnValue(config);
  const click = { queryID: 'q', objectIDs: ['H1'], positions: [1] };
  // Sent first and without a token; the single request expected below must therefore be the second
  // click's.
  await track(A.trackAlgoliaClickEvent(click));
  await track(A.trackAlgoliaClickEvent({ ...click, userToken: 'u' }));
  const index = config.productIndex;
  expect(await shop.sandbox.requests('/insights')).toMatchObject([
    {
      status: 200,
      headers: { 'x-algolia-application-id': config.appId, 'x-algolia-api-key': config.apiKey },
      body: { events: [{ eventType: 'click', eventName: 'productClick', index, userToken: 'u' }] },
    },
  ]);
});

test('the calls of a start are reported to the timing service, whose own calls are not', async () => {
  // These reports stem from the start in `beforeAll`; this test tracks nothing itself.
  const reports = await shop.sandbox.requests('/timing');
  expect(reports[0]).toMatchObject({
    path: '/timing/ae/en/',
    status: 200,
    headers: { x_tvg_oattr_type: 'rn-i', x_tvg_oattr_ver: '5.12.0' },
    body: { reportingType: 'TIME_REPORT', conceptName: 'Orvella' },
  });
  // A report about the timing service's own calls would lead to another report, and so on without
  // end.
  expect(JSON.stringify(reports.map(({ body }) => body))).not.toContain('timing');
});
