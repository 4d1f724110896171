import { AnalyticsActions } from '#/events/AnalyticsActions';
import { holdNext } from '#/testing/connectPhone';
import { startBasket } from '#/testing/startBasket';
import { plainGoods } from '../../../../sandbox/cart/plainGoods';
import { newcomer } from '../../../../sandbox/customers';
import type { SandboxControl } from '../../../../sandbox/SandboxControl';
import { ask } from '../../ask';
import { BasketLines } from '../BasketLines';
import { CartActions } from '../CartActions';
import { CartSelector } from '../CartSelector';
import { CartUtils } from '../CartUtils';

const [dress, shoes, shirt] = plainGoods('orvellaae', 3);
const lost = { status: 400, body: { errors: [{ type: 'CartError', reason: 'notFound', message: 'Gone' }] } };

afterEach(() => jest.restoreAllMocks());

test('two additions that find the basket forgotten land in one new basket, and the loss is reported', async () => {
  const { sandbox, add, shown, carts } = await startBasket();
  const reported = jest.spyOn(AnalyticsActions, 'trackInternalAPIError');
  await sandbox.call('DELETE', '/carts');
  expect(await Promise.all([add(dress), add(shoes, 2)])).toMatchObject([
    { success: true },
    { success: true },
  ]);
  expect(await shown()).toEqual({ [dress]: 1, [shoes]: 2 });
  expect(await carts()).toHaveLength(1);
  expect(reported).toHaveBeenCalledWith(expect.objectContaining({ source: 'addToCart', httpCode: 400 }));
});

test('an addition that is long in coming holds up neither the next one nor a removal', async () => {
  const { store, add, held, shown } = await startBasket();
  await add(dress);
  const call = holdNext('call', /\/entries/);
  const slow = add(shoes);
  await call.held;
  expect(await add(shirt)).toMatchObject({ success: true });
  await BasketLines.remove(store, dress);
  expect(await held()).toEqual({ [shirt]: 1 });
  await call.letThrough();
  await slow;
  expect(await shown()).toEqual({ [shirt]: 1, [shoes]: 1 });
});

test('goods for a basket that is gone do not land in that of who has signed in since', async () => {
  const { sandbox, add, signIn, carts } = await startBasket({});
  await sandbox.call('DELETE', '/carts');
  const refusal = holdNext('answer', /\/entries/);
  const added = add(dress);
  await refusal.held;
  await signIn(newcomer);
  await refusal.letThrough();
  expect(await added).toMatchObject({ success: false });
  expect((await carts()).flatMap(({ lines }) => lines)).toEqual([]);
});

test('an addition gives up when the basket is lost again and again', async () => {
  const { sandbox, add } = await startBasket();
  await sandbox.answer({ path: '/entries', ...lost });
  expect(await add(dress)).toMatchObject({ success: false, details: { errorType: 'CartError' } });
  expect(await sandbox.requests('/entries')).toHaveLength(3);
});

test.each([
  ['refused', (sandbox: SandboxControl) => sandbox.call('POST', '/stock', { code: dress })],
  [
    'answered with nothing added',
    (sandbox: SandboxControl) => sandbox.answer({ path: '/entries', body: { statusCode: 'noStock' } }),
  ],
])('an addition that is %s tells why', async (_, sellOut) => {
  const { sandbox, add } = await startBasket();
  await sellOut(sandbox);
  const { details = {} } = await add(dress);
  expect(CartUtils.getCartError(details, 10)).toBe('Stock not available try again later.');
});

test.each([
  ['goes in', undefined, undefined, { [dress]: 1, [shoes]: 2 }],
  ['lacks stock', { statusCode: 'noStock' }, 'noStock', {}],
  ['has lost its offer', { statusCode: 'bundlePromotion.notAvailable' }, 'bundlePromotion.notAvailable', {}],
  ['is answered without a status', {}, expect.any(Error), {}],
])('a set that %s', async (_, body, told, basket) => {
  const { store, sandbox, ids, shown } = await startBasket();
  if (body) await sandbox.answer({ path: 'addProductsToCart', body });
  const addToCartProductData = [dress, shoes].map((productCode, index) => ({
    productCode,
    quantity: index + 1,
  }));
  const failure = await ask<string | Error | undefined>(store.dispatch, (callback) =>
    CartActions.addProductsToCart({ ...ids(), productsData: { addToCartProductData }, callback }),
  );
  expect(failure).toEqual(told);
  expect(await shown()).toEqual(basket);
});

test.each([
  ['nothing', [], 'Stock not available try again later.'],
  ['goods', [{ entryNumber: 0 }], ''],
])(
  'bought right away and answered with "noStock", a cart that holds %s fails with "%s"',
  async (_, entries, told) => {
    const { store, sandbox } = await startBasket();
    const counts = { entry: {}, quantity: 0, quantityAdded: 0, totalQuantity: 0 };
    const body = {
      deliveryEstimateServiceEnabled: false,
      cartModificationData: { ...counts, statusCode: 'noStock' },
      tvgBillingPageData: { cart: { code: 'direct', entries } },
    };
    await sandbox.answer({ path: 'buynow-add', body });
    await ask(store.dispatch, (onCallback) => CartActions.buyNow({ code: dress, quantity: 1, onCallback }));
    expect(CartSelector.getShippingErrorMessage(store.getState())).toBe(told);
    expect(!!CartSelector.getShippingDetails(store.getState())).toBe(!told);
  },
);

test('buying right away keeps the checkout it opens, and a failure only says "fail"', async () => {
  const { store, sandbox } = await startBasket();
  const buy = () =>
    ask(store.dispatch, (onCallback) => CartActions.buyNow({ code: dress, quantity: 2, onCallback }));
  const body = { deliveryEstimateServiceEnabled: false, tvgBillingPageData: { cart: { code: 'direct' } } };
  await sandbox.answer({ path: 'buynow-add', body, times: 1 });
  await sandbox.answer({ path: 'buynow-add', status: 400 });

  expect(await buy()).toEqual({ status: true, message: 'success' });
  expect(CartSelector.getShippingDetails(store.getState())?.cart?.code).toBe('direct');
  expect((await sandbox.requests('buynow-add'))[0].body).toMatchObject({ code: dress, qty: '2' });
  expect(await buy()).toEqual({ status: false, message: 'fail' });
});
