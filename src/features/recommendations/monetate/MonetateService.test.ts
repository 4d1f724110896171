/*
 * Runs MonetateService against a started shop whose sandbox records requests and gives prepared
 * answers. The large table calls one engine method per row and compares the events that were sent,
 * order included. The later tests prepare answers instead, to check that unusable ones count as no
 * decision and that analytics hear of the variants. The engine is shared by all tests, so it is
 * initialised once, after the shop has started.
 */
import { CMSProductRail } from '#/models/CMSProductRail';
import { Price } from '#/models/Price';
import { Product } from '#/models/Product';
import { ProductDetail } from '#/models/ProductDetail';
import { ProductRecommendations } from '#/models/ProductRecommendations';
import { startShop } from '#/testing/startShop';
import { logger } from '#/utils/logger';
import { Entries } from '../../cart/models/Entries';
import { Order } from '../../order/models/Order';
import { MonetateResponse } from '../models/MonetateResponse';
import { MonetateService } from './MonetateService';

type Ask = (engine: MonetateService) => Promise<unknown>;
type Sent = { channel: string; events: Record<string, unknown>[] };

let shop: Awaited<ReturnType<typeof startShop>>;
const engine = new MonetateService();
// The engine copies its settings when it is initialised, so the shop has to be up before that.
beforeAll(async () => {
  shop = await startShop({ isCustomer: false });
  engine.initialize();
});
// sentBy looks at the latest request, so one left over from an earlier test would spoil the row
// that expects none.
beforeEach(() => shop.sandbox.reset());

/**
 * Gives the body of the last request to the endpoint, or undefined when the call sent nothing.
 */
async function sentBy(ask: Ask): Promise<Sent | undefined> {
  await ask(engine);
  return (await shop.sandbox.requests('/decide/')).at(-1)?.body as Sent | undefined;
}

/**
 * The three events that open a question about a page. The request id is random, so only its form
 * is checked: 36 hexadecimal digits and hyphens.
 */
const page = (name: string) => [
  {
    eventType: 'monetate:decision:DecisionRequest',
    url: `ae/en/${name}_ae_en_ios`,
    requestId: expect.stringMatching(/^[\da-f-]{36}$/),
    includeReporting: true,
  },
  { eventType: 'monetate:context:PageView', pageType: `${name}_ae_en_ios`, path: `ae/en/${name}_ae_en_ios` },
  agent,
];
/**
 * Stands after page without harm, since page reads it only when the table calls it.
 */
const agent = { eventType: 'monetate:context:UserAgent', userAgent: 'iOS' };
/**
 * Further variables are expected after the three standard ones, because spreading them last keeps
 * that order.
 */
const variables = (further: object = {}) => ({
  eventType: 'monetate:context:CustomVariables',
  customVariables: Object.entries({ Country: 'ae', Language: 'en', platform: 'iOS', ...further }).map(
    ([variable, value]) => ({ variable, value }),
  ),
});
const alsoLike = { recommendation: 'you_may_also_like' };
/**
 * What a report looks like: the user agent, the variables, then the one page event.
 */
const pageEvent = (name: string, further?: object) => [
  agent,
  variables(further),
  { eventType: 'monetate:record:PageEvents', pageEvents: [name] },
];

const product = new ProductDetail({ code: 'red', baseProduct: 'dress' });
const viewed = {
  eventType: 'monetate:context:ProductDetailView',
  products: [{ productId: 'dress', sku: 'red' }],
};
/**
 * The upper-case base code tells the two product codes apart in the sent lines. A total of 67 for
 * 2 pieces should give the unit price "33.5".
 */
const entry = (code: string, total: number, quantity: number) =>
  new Entries({
    product: new Product({ code, baseProduct: code.toUpperCase() }),
    totalPrice: new Price('AED', '', '', total),
    quantity,
  });
/**
 * The first entry is a bundle that holds two products and the second has no product at all, so two
 * lines are expected.
 */
const entries = [new Entries({ entries: [entry('a', 67, 2), entry('b', 100, 1)] }), new Entries()];
const lines = [
  { pid: 'A', sku: 'a', currency: 'AED', quantity: 2, value: '33.5' },
  { pid: 'B', sku: 'b', currency: 'AED', quantity: 1, value: '100' },
];
/**
 * Only the first tile has a department and a colour variant, so the rows also cover a tile that
 * lacks them.
 */
const tiles = [
  new CMSProductRail({ code: 'a', colorVariantCode: 'a1', departmentId: 'men' }),
  new CMSProductRail({ code: 'b' }),
];
/**
 * Numbers on purpose: the action id is expected as the text "12", the experience id still as the
 * number 7.
 */
const productRecommendations = new ProductRecommendations({ actionId: 12, experienceId: 7 });
const endcap = (productId: string, sku: string, slotIndex: number) => ({
  productId,
  sku,
  slotIndex,
  recsetId: 7,
});

// An undefined list means that no request went out, as for a basket without products. An empty
// list means that a request was sent with no events in it, as for a click that no row knows. The
// launch is the one page question here that names no user agent, and its page type leaves out
// country and language.
test.each<[string, Ask, readonly object[] | undefined]>([
  [
    'what others viewed',
    (e) => e.getCustomersViewedProducts('PRE_BASKET', product),
    [...page('PreBasketPage'), variables({ recommendation: 'customers_also_viewed' }), viewed],
  ],
  [
    'what goes with a product',
    (e) => e.getYouMayAlsoLikeProducts('PDP', product),
    [...page('ProductPage'), viewed, variables(alsoLike)],
  ],
  [
    'an empty home page',
    (e) => e.getYouMayAlsoLikeProductsForHomeScreen(),
    [...page('HomePage'), variables(alsoLike)],
  ],
  [
    'a department',
    (e) => e.getYouMayAlsoLikeProductsForHomeScreen(tiles),
    [
      ...page('HomePage'),
      variables({ ...alsoLike, department: 'men' }),
      { eventType: 'monetate:context:ProductThumbnailView', products: ['a', 'b'] },
    ],
  ],
  [
    'a basket with a bundle',
    (e) => e.getYouMayAlsoLikeProductsForBasketScreen(entries),
    [...page('BasketPage'), { eventType: 'monetate:context:Cart', cartLines: lines }, variables(alsoLike)],
  ],
  [
    'a basket without products',
    (e) => e.getYouMayAlsoLikeProductsForBasketScreen([new Entries()]),
    undefined,
  ],
  [
    'an order',
    (e) => e.getYouMayAlsoLikeProductsForThankYouScreen(new Order({ code: '77', entries })),
    [
      ...page('Thankyou'),
      { eventType: 'monetate:context:Purchase', purchaseId: '77', purchaseLines: lines },
      variables(alsoLike),
    ],
  ],
  ['the look of a page', (e) => e.getPageExperience('PaymentPage'), page('PaymentPage')],
  [
    'the launch',
    (e) => e.getSplashScreenExperience(),
    [variables(), page('SplashPage')[0], { ...page('SplashPage')[1], pageType: 'SplashPage_ios' }],
  ],
  [
    'products shown',
    (e) =>
      e.sendEndcapImpressionEvent({ productRecommendations, products: tiles, startRange: 10, endRange: 100 }),
    [
      agent,
      variables(),
      {
        eventType: 'monetate:record:EndcapImpressions',
        endcapImpressions: [{ actionId: '12', products: [endcap('a', 'a1', 10), endcap('b', '', 11)] }],
      },
    ],
  ],
  ['the checkout button', (e) => e.sendCartCtaClickEvent(), pageEvent('CART_CTA_CLICKED')],
  [
    'a click that two rows know',
    (e) => e.sendRecommendationClickEvent({ name: 'Customers like You' }),
    pageEvent('rec_click_event_yml', alsoLike),
  ],
  [
    'a chosen city',
    (e) => e.sendRecommendationClickEvent({ name: 'areaSelector_Select_City_ios' }),
    pageEvent('rec_click_event_sasSc', { recommendation: 'simplifiedAreaSelector' }),
  ],
  ['a click that no row knows', (e) => e.sendRecommendationClickEvent({ name: 'other' }), []],
])('what the service is told of %s', async (_, ask, events) => {
  // toEqual compares the lists item by item, so moving an event within a request fails its row.
  expect((await sentBy(ask))?.events).toEqual(events);
});

/**
 * Wraps responses in the envelope that the gateway accepts, with a numeric code of 200.
 */
const answerOf = (...responses: readonly unknown[]) => ({ meta: { code: 200 }, data: { responses } });

// The first row carries a request id so that it would differ from an empty response if the quoted
// code were let through.
test.each([
  ['a code in quotes', { ...answerOf({ requestId: 'r' }), meta: { code: '200' } }],
  ['no response', answerOf()],
  ['a web page', '<html>Maintenance</html>'],
  ['actions that are no list', answerOf({ actions: 7 })],
  ['a number in words', answerOf({ actions: [{ actionId: 'first' }] })],
])('%s counts as no decision', async (_, body) => {
  // Most of these answers are logged as errors, which would only clutter the test output.
  jest.spyOn(logger, 'error').mockImplementation(() => {});
  await shop.sandbox.answer({ path: '/decide/', body });
  // The call has to resolve, and to a response equal to a newly made one; a rejection would fail
  // the row.
  expect(await engine.getPageExperience('PaymentPage')).toEqual(new MonetateResponse());
});

// The first response holds two labelled reports with a null between them, which should be skipped.
// "NoGA" is expected to switch off only isGARequired, and the second response should not be
// reported at all.
test('analytics learn the variants of the first response, as far as their tags allow', async () => {
  const impressions = (...impressionReporting: readonly unknown[]) => ({
    actions: [{ impressionReporting }],
  });
  await shop.sandbox.answer({
    path: '/decide/',
    body: answerOf(
      impressions({ experience_label: 'Strip', variant_label: 'B', tags: ['NoGA'] }, null, {
        experience_label: 'Bare',
      }),
      impressions({ experience_label: 'Second' }),
    ),
  });
  // The spy is set before the question is asked, because reporting happens while the answer is
  // handled.
  const dispatch = jest.spyOn(shop.store, 'dispatch');
  await engine.getPageExperience('PaymentPage');
  // Other actions may pass through the store as well, so only those with MONETATE in their type
  // are kept.
  const reported = dispatch.mock.calls
    .map(([action]) => action)
    .filter(({ type }) => type.includes('MONETATE'));
  // For arrays toMatchObject also checks the length, so a report for the null or for "Second"
  // would fail the test.
  expect(reported).toMatchObject(
    [
      { event: 'Monetate', eventAction: 'Strip', eventLabel: 'B', isGARequired: false, isCSRequired: true },
      { eventAction: 'Bare', isGARequired: true, isCSRequired: true },
    ].map((payload) => ({ payload: { payload } })),
  );
});
