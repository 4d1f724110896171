import { holdNext } from '#/testing/connectPhone';
import { startBasket } from '#/testing/startBasket';
import type { JsonRecord } from '#/utils/ObjectMapper';
import { plainGoods } from '../../../../sandbox/cart/plainGoods';
import { findProduct } from '../../../../sandbox/catalogue/findProduct';
import type { Action } from '../../actionCreators';
import { ask } from '../../ask';
import { BasketLines } from '../BasketLines';
import { CartActions as A } from '../CartActions';
import type { CartRequest } from '../CartRequests';
import { CartSelector } from '../CartSelector';
import { CartService } from '../CartService';

const [dress, shoes] = plainGoods('orvellaae', 2);

async function startCheckout(isCustomer = false) {
  const basket = await startBasket({ isCustomer });
  const { store, ids } = basket;
  const send = (action: (request: Required<CartRequest>) => Action) =>
    ask(store.dispatch, (onCallback) => action({ ...ids(), onCallback }));
  return { ...basket, send };
}

test('the way to checkout is barred by a sold-out line, too little stock and a promo code that lapsed', async () => {
  const { store, sandbox, add, send } = await startCheckout();
  const proceed = async () => (await send(A.getShippingDetails))?.message;
  const nameOf = (code: string) => findProduct('ae', code).product.name.en;
  await add(dress, 5);
  await add(shoes, 5);
  await send((of) => A.applyVouchers({ ...of, voucherId: 'WELCOME' }));
  expect(await proceed()).toBe('success');

  await sandbox.call('POST', '/stock', { code: shoes });
  expect(await send(A.getShippingDetails)).toEqual({
    status: false,
    message: 'product.outofstock.error.msg',
    products: [nameOf(shoes)],
  });
  expect(CartSelector.getShippingDetails(store.getState(), true)?.cart?.entries).toHaveLength(2);

  await send(({ onCallback, ...of }) =>
    A.oosRemoveEntryRequest({ ...of, entryNumbers: ['1'], onCallBack: onCallback }),
  );
  await sandbox.call('POST', '/stock', { code: dress, level: 4 });
  expect(await send(A.getShippingDetails)).toEqual({
    status: false,
    message: 'product.lowstock.error.msg',
    products: [nameOf(dress)],
  });
  expect(CartSelector.getShippingDetails(store.getState(), true)).toBeUndefined();

  await BasketLines.remove(store, dress);
  expect(await proceed()).toBe('torvane.basket.validation.cart.voucher.expired');
});

test('a basket that is gone when checkout begins makes room for a new one', async () => {
  const { sandbox, add, send, shown, carts } = await startCheckout();
  await add(dress);
  await shown();
  await sandbox.call('DELETE', '/carts');
  expect(await send(A.getShippingDetails)).toMatchObject({ status: false });
  expect(await shown()).toEqual({});
  expect(await carts()).toHaveLength(1);
});

const contact = { customerName: 'A', email: 'a@example.com', mobileNumber: '5', storeCode: 'S' };
const collection = {
  data: { ...contact, defaultPOS: false, collectionSelected: false },
  params: { walletSelected: true },
};
const entryError = { value: { statusCode: 'product.lowstock.error.msg', entry: {}, productsQuantity: {} } };
const invalid = {
  cartEntryErrors: [entryError],
  globalErrors: [{ statusCode: 'invalid.concept.entry.found' }],
};

test.each<[string, (request: CartRequest) => Action, object, object]>([
  [
    'billingDetails',
    A.getBillingDetails,
    { query: { country: 'AE', walletSelected: 'false', samedayDeliverySelected: 'false' }, body: {} },
    { billing: { cart: { code: '7' } } },
  ],
  [
    'addClickCollect',
    (of) => A.addClickCollect({ ...of, ...collection }),
    { query: { country: 'ae', walletSelected: 'true' }, body: collection.data },
    { billing: { cart: { code: '7' } } },
  ],
  [
    'changePayMode',
    (of) => A.changePayMode({ ...of, payMode: 'COD' }),
    { query: { payMode: 'COD' }, body: {} },
    { billing: { cart: { code: '7' }, installmentData: { issuerCode: 'BANK' } } },
  ],
  [
    'cardPromotions',
    (of) => A.cardBinPromotion({ ...of, cardBinNumber: 411111 }),
    { query: { cardBinNumber: '411111' } },
    { billing: { cart: { code: '7' }, installmentData: { issuerCode: 'BANK' } } },
  ],
  [
    'cardpromotion/messages',
    A.cardPromotionMessage,
    { method: 'GET' },
    { billing: { cardPromoMessage: [{ description: '10% off' }] } },
  ],
  [
    'region/areas/slots',
    (of) => A.getSlots({ ...of, area: 'Deira' }),
    { query: { area: 'Deira' } },
    { shipping: { tvgDeliveryData: { courierDelivery: true } } },
  ],
  [
    'getDeliveryEstimate/Al%20Quoz',
    (of) => A.getDeliveryEstimate({ ...of, area: 'Al Quoz' }),
    { method: 'GET' },
    { deliveryEstimate: { daysToDelivery: '2' } },
  ],
  ['setpickuppoint', A.setPickUpPoint, { method: 'POST' }, {}],
])(
  '%s is asked as the backend wants it, and its asker told either way',
  async (path, action, sent, stored) => {
    const { store, sandbox, ids, send } = await startCheckout();
    const body = {
      cart: { code: '7' },
      installmentData: { issuerCode: 'BANK' },
      promoMessages: [{ description: '10% off' }, {}],
      courierDelivery: true,
      daysToDelivery: '2',
    };
    await sandbox.answer({ path, body, times: 1 });
    await sandbox.answer({ path, status: 500 });

    expect(await send(action)).toMatchObject({ status: true });
    expect(await sandbox.requests(`/anonymous/carts/${ids().guid}/${path}$`)).toMatchObject([sent]);
    expect(store.getState().cart).toMatchObject(stored);
    expect(await send(action)).toMatchObject({ status: false });
    expect(Object.values(store.getState().cart.loaders)).not.toContain(true);
  },
);

test.each<[string, (request: CartRequest) => Action]>([
  ['changePayMode', (of) => A.changePayMode({ ...of, payMode: 'COD' })],
  ['cardPromotions', (of) => A.cardBinPromotion({ ...of, cardBinNumber: 411111 })],
])('what %s has told of the address before is not taken for the next one', async (path, action) => {
  const { store, sandbox, send } = await startCheckout();
  const goingTo = (line1: string) => ({ cart: { code: '7', deliveryAddress: { line1 } } });
  await sandbox.answer({ path, body: goingTo('Palm Residence') });
  await sandbox.answer({ path: 'billingDetails', body: goingTo('Harbour Tower') });
  const late = holdNext('answer', new RegExp(path));
  const asked = send(action);
  await late.held;
  await send(A.getBillingDetails);
  await late.letThrough();
  expect(await asked).toBeUndefined();
  expect(store.getState().cart.billing).toMatchObject(goingTo('Harbour Tower'));
  expect(Object.values(store.getState().cart.loaders)).not.toContain(true);
});

test.each<[string, (request: CartRequest) => Action, object, RegExp]>([
  ['billingDetails', A.getBillingDetails, { cartValidationResponse: invalid }, /removed items/],
  [
    'addClickCollect',
    (of) => A.addClickCollect({ ...of, ...collection }),
    { cartValidationResponse: { cartEntryErrors: [entryError] } },
    /Out Of Stock/,
  ],
  [
    'changePayMode',
    (of) => A.changePayMode({ ...of, payMode: 'COD' }),
    { status: 'FAILED', message: 'No' },
    /^No$/,
  ],
  [
    'changePayMode',
    (of) => A.changePayMode({ ...of, payMode: 'COD' }),
    { status: 'FAILED', message: 'clickcollect.invalid.payment.mode' },
    /not available for Click & Collect/,
  ],
  ['changePayMode', (of) => A.changePayMode({ ...of, payMode: 'COD' }), { status: 'FAILED' }, /went wrong/],
])('an answer of %s can be a refusal', async (path, action, body, message) => {
  const { store, sandbox, send } = await startCheckout();
  await sandbox.answer({ path, body: { ...body, cart: { code: '7' } } });
  expect(await send(action)).toMatchObject({ status: false, message: expect.stringMatching(message) });
  expect(store.getState().cart.billing?.cart).toBeUndefined();
});

test.each([
  ['changePayMode', (of: CartRequest) => A.changePayMode({ ...of, payMode: 'COD' })],
  ['region/areas/slots', (of: CartRequest) => A.getSlots({ ...of, area: 'Deira' })],
])('only the backend itself refuses %s', async (path, action) => {
  const { sandbox, send } = await startCheckout();
  await sandbox.answer({ path, status: 429, times: 1 });
  await sandbox.answer({ path, status: 400 });
  expect(await send(action)).toMatchObject({ status: false, isRefusal: false });
  expect(await send(action)).toMatchObject({ status: false, isRefusal: true });
});

test.each([
  [
    'a yes holds, also where credit pays the most of it',
    { emiEnabled: true, cartEligibility: true },
    600,
    400,
    true,
  ],
  ['a no to too little ends with just enough', { emiEnabled: true, cartEligibility: false }, 400, 500, true],
  ['any other no holds', { emiEnabled: true, cartEligibility: false }, 600, 700, false],
  ['without instalments no total is enough', { emiEnabled: false, cartEligibility: false }, 400, 600, false],
])('the bill says who may pay in instalments: %s', async (_, word, first, later, isEligible) => {
  const { store, sandbox, send } = await startCheckout();
  const installmentEligibleData = { ...word, minimumThreshold: 500 };
  const cart = (value: number) => ({ code: '7', totalPrice: { value } });
  await sandbox.answer({ path: 'billingDetails', body: { cart: cart(first), installmentEligibleData } });
  await sandbox.answer({ path: 'changePayMode', body: { cart: cart(later) } });
  await send(A.getBillingDetails);
  await send((of) => A.changePayMode({ ...of, payMode: 'COD' }));
  const bill = CartSelector.getBillingDetails(store.getState());
  expect(bill?.installmentEligibleData?.cartEligibility).toBe(isEligible);
});

test('a bill waits for a look at the stores that is still on its way, which would take its address from the order', async () => {
  const { add, ids, send, store, carts } = await startCheckout(true);
  await add(dress);
  await send(A.getShippingDetails);
  const [address] = (store.getState().cart.shipping as { shippingAddress: JsonRecord[] }).shippingAddress;
  const call = holdNext('call', /changeDeliveryMode/);
  const look = CartService.changeDeliveryMode({ ...ids(), isClickCollect: true });
  const bill = send((of) => A.getBillingDetails({ ...of, address }));
  await call.letThrough();
  expect(await bill).toMatchObject({ status: true });
  expect(await look).toBe(true);
  expect((await carts()).at(-1)).toMatchObject({ handover: { kind: 'home' } });
});

test('advertisements for cards that never come keep nobody from payment for long', async () => {
  const { store, send } = await startCheckout();
  const request = jest.spyOn(globalThis, 'fetch').mockImplementation(
    (_, { signal } = {}) =>
      new Promise((_answer, fail) => {
        signal?.addEventListener('abort', () => fail(new Error('Aborted')));
      }),
  );
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  const answered = send(A.cardPromotionMessage);
  while (request.mock.calls.length === 0) await new Promise(setImmediate);
  await jest.advanceTimersByTimeAsync(10_000);
  jest.useRealTimers();
  request.mockRestore();
  expect(store.getState().cart.loaders.cart).toBe(false);
  expect(await answered).toMatchObject({ status: false });
});

test('same-day delivery has a cost only where the backend names one; a change of mode never throws', async () => {
  const { sandbox, ids } = await startCheckout();
  await sandbox.answer({ path: 'region/near/', body: { sameDayDeliveryCost: { value: 20 } } });
  await sandbox.answer({ path: 'region/far/', status: 200 });
  expect((await CartService.sameDayDeliveryCost('near', ids().guid)).value).toBe(20);
  await expect(CartService.sameDayDeliveryCost('far', ids().guid)).rejects.toThrow('SDD Not Supported');

  const change = () => CartService.changeDeliveryMode({ ...ids(), isClickCollect: true });
  await sandbox.answer({ path: 'changeDeliveryMode', status: 200, times: 1 });
  await sandbox.answer({ path: 'changeDeliveryMode', status: 500 });
  expect([await change(), await change()]).toEqual([true, false]);
});
