/*
 * Runs the Indian shop against a sandbox and checks both directions of the rails service: rails
 * that reach the store, and events that reach the service. The requests recorded by the sandbox
 * are compared with their queries, so templates, amounts and user ids are covered as well as the
 * calls themselves. The last two tests deal with a replaced engine and with failures.
 */
import { ConfigHelper } from '#/config/ConfigHelper';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { EventType } from '#/events/EventType';
import { Price } from '#/models/Price';
import { Product } from '#/models/Product';
import { shopProduct } from '#/testing/shopProduct';
import { startShop } from '#/testing/startShop';
import { logger } from '#/utils/logger';
import { Entries } from '../../cart/models/Entries';
import { Order } from '../../order/models/Order';
import { RecommendationActions as A } from '../RecommendationActions';
import { RecommendationSelector as Select } from '../RecommendationSelector';
import { RecommendationsService } from '../RecommendationsService';

const startIndia = () => startShop({ country: 'in', isCustomer: false });
/**
 * `total` is the price of the whole line, not of one piece. A total of 67 for a quantity of 2 is
 * later expected as 33.50 each.
 */
const entry = (code: string, total = 10, quantity = 1) =>
  new Entries({
    product: new Product({ code, baseProduct: code }),
    totalPrice: new Price('INR', '', '', total),
    quantity,
  });
/**
 * The first entry is a group that holds two others, so the tests also show that nested entries are
 * flattened to a, b and c.
 */
const entries = [new Entries({ entries: [entry('a', 67, 2), entry('b')] }), entry('c')];

// Without this the silenced logger and the replaced `trackEvent` would carry over into later
// tests.
afterEach(() => jest.restoreAllMocks());

test('India’s rails reach the screens', async () => {
  const { store, sandbox, until } = await startIndia();
  const product = await shopProduct('women-dresses');
  store.dispatch(A.fetchRecommendationsForPDP(product));
  store.dispatch(A.getYouMayAlsoLikeProductsForHome());
  store.dispatch(A.getYouMayAlsoLikeProductsForBasket(entries));
  // A guest's order has to select the anonymous thank-you template, which the requests below show
  // as 'ORVELLA_CONF-1'.
  store.dispatch(A.getYouMayAlsoLikeProductsForThankYou(new Order({ guestCustomer: true })));
  // The four rails load independently and may arrive in any order, so the test waits until all of
  // them are in the store.
  await until(
    ({ recommendations: { youMayAlsoLike: rails } }) =>
      rails.pdp && rails.home && rails.basket && rails.thankYou,
  );

  const rail = Select.getYouMayAlsoLikeForPDP(store.getState());
  expect(rail).toMatchObject({ title: 'You may also like', template: 'ORVELLA_PROD-3' });
  // Eight matches the amount that the service asks for by default; the basket asks for twelve.
  expect(rail?.products).toHaveLength(8);
  expect(rail?.products[0]?.price.formattedValue).toMatch(/^₹ \d+$/);
  expect(Select.getYouMayAlsoLikeForHome(store.getState())?.title).toBe('Recently Viewed');
  // The requests may be recorded in any order, and other rails may be among them, so only the
  // presence of these three is checked.
  expect((await sandbox.requests('get.sbs')).map(({ query }) => query)).toEqual(
    expect.arrayContaining([
      expect.objectContaining({ tpl: 'ORVELLA_PROD-3', amount: '8', item: product.baseProductPK }),
      expect.objectContaining({ tpl: 'ORVELLA_CART-2', amount: '12', item: 'a,b,c' }),
      expect.objectContaining({ tpl: 'ORVELLA_CONF-1' }),
    ]),
  );
});

test('the service hears of views, clicks, purchases and of who signs in', async () => {
  const { sandbox } = await startIndia();
  const { engine } = RecommendationsService;
  // Kept before any event is sent, because signing in changes the engine's `userId`.
  const guest = engine.userId;
  const product = { baseProductPK: 'dress' };
  const signIn = { profile: { customerId: 'C7' } };
  // The order matters, since each event is sent under the user that the ones before it left
  // behind. Seven events lead to five requests: the second sign-in of the same customer is
  // ignored, and signing out changes only the engine's own user.
  for (const [type, payload] of [
    [EventType.ProductView, { product }],
    [EventType.SignIn, signIn],
    [EventType.SignIn, signIn],
    [EventType.ProductRecommendationClick, { product, template: 'T' }],
    [EventType.Purchase, { order: new Order({ code: '77', entries }) }],
    [EventType.SignOut, undefined],
    [EventType.AddToCart, { product }],
  ] as const)
    await engine.trackEvent({ type, payload });

  // Holds the signed-in user. The view before sign-in and the basket event after sign-out override
  // it with a guest's id.
  const common = {
    format: 'json',
    apid: ConfigHelper.getStrandsConfig().appId,
    needresult: 'true',
    user: 'C7',
  };
  // The sign-in request names the new customer as `user` and the guest as `olduser`. The purchase
  // repeats `item` for each line, which the sandbox gives back as a list.
  expect(
    (await sandbox.requests('/api2/event/')).map(({ path, query }) => [path.split('/').at(-1), query]),
  ).toEqual([
    ['visited.sbs', { ...common, user: guest, item: 'dress' }],
    ['userlogged.sbs', { ...common, olduser: guest }],
    ['clickedrecommendation.sbs', { ...common, item: 'dress', tpl: 'T' }],
    ['purchased.sbs', { ...common, orderid: '77', item: ['a::33.50::2', 'b::10::1', 'c::10::1'] }],
    ['updateshoppingcart.sbs', { ...common, user: expect.stringMatching(/^SBS_/), item: 'dress' }],
  ]);
});

test('tracking reaches the engine that was chosen last', async () => {
  const { store } = await startIndia();
  // Initializing once more chooses the engine anew after tracking is already set up, which is the
  // situation under test.
  await RecommendationsService.initializeEngine();
  // The spy is placed after that, so it sits on the latest engine. If tracking still reached an
  // earlier one, `heard` would never resolve and the test would time out.
  const heard = new Promise((hear) =>
    jest.spyOn(RecommendationsService.engine, 'trackEvent').mockImplementation(async (event) => {
      // Other events may arrive in the meantime, so only the sign-out settles the promise.
      if (event.type === EventType.SignOut) hear(true);
    }),
  );
  store.dispatch({ ...AnalyticsActions.trackSignOut() });
  expect(await heard).toBe(true);
});

test('a refusal is an empty rail, a lost event no failure, and neither logs the key', async () => {
  const { sandbox } = await startIndia();
  const { engine } = RecommendationsService;
  const logged = jest.spyOn(logger, 'error').mockImplementation(() => {});
  // One failure of each kind: a refusal inside a normal answer for the rail, and a server error
  // for the event.
  await sandbox.answer({ path: 'get.sbs', body: { result: { code: 1 } } });
  await sandbox.answer({ path: 'visited.sbs', status: 500 });

  // The call must resolve, and the empty rail still carries the template it was asked for.
  expect(await engine.getYouMayAlsoLikeProductsForHomeScreen()).toMatchObject({
    template: 'ORVELLA_HOME-4',
    products: [],
  });
  await engine.trackEvent({ type: EventType.ProductView, payload: { product: { baseProductPK: 'dress' } } });
  // One log entry for the refusal and one for the lost event.
  expect(logged).toHaveBeenCalledTimes(2);
  expect(JSON.stringify(logged.mock.calls)).not.toContain(ConfigHelper.getStrandsConfig().appId);
});
