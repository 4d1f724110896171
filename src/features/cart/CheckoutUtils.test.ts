import { legacy_createStore } from 'redux';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { StoreProviderService } from '#/events/StoreProviderService';
import { line } from '#/testing/cartRecords';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { ShippingDetails } from '../shipping/models/ShippingDetails';
import { CheckoutUtils } from './CheckoutUtils';
import { Cart } from './models/Cart';

const soldOut = 'product.outofstock.error.msg';
const lowStock = 'product.lowstock.error.msg';

const store = legacy_createStore(() => null);
const dispatch = jest.spyOn(store, 'dispatch');
StoreProviderService.init(() => store);
beforeEach(() => dispatch.mockClear());

const entries = [
  line('shirt', 'a', { entryNumber: 0 }),
  line('set', 'a', { entries: [line('cup', 'a', { entryNumber: 3 })] }),
];
const errors = (...codes: string[]) => ({
  cartEntryErrors: codes.map((statusCode) => ({
    value: {
      statusCode,
      entry: { entryNumber: 3 },
      productsQuantity: { entries: [{ productCode: 'named' }] },
    },
  })),
});
const expired = { voucherErrorMessageMap: [{}] };
const shipping = (cartValidationResponse?: object, cart: object | null = { entries }) =>
  ObjectMapper.deserialize(ShippingDetails, { cart, cartValidationResponse });
const marked = (cart?: Cart) =>
  cart?.cartEntries
    .filter(({ product }) => product.stock?.isOutOfStock)
    .map(({ productCode }) => productCode);
const report = (productCode: string) => [
  AnalyticsActions.trackProductOutOfStock({ productCode, eventName: 'checkout_add_cart_low_qty' }),
];

test.each([undefined, errors()])('checkout goes on after %j', async (validation) => {
  expect(await CheckoutUtils.responseHandler(shipping(validation))).toMatchObject({
    status: true,
    message: '',
  });
});

test.each([
  [errors(lowStock, soldOut), lowStock],
  [expired, 'torvane.basket.validation.cart.voucher.expired'],
])('any other first problem refuses the answer (%#)', async (validation, message) => {
  const answer = shipping(validation);
  await expect(CheckoutUtils.responseHandler(answer)).rejects.toMatchObject({ status: false, message });
  expect(marked(answer.cart)).toEqual([]);
});

test('a sold-out item is marked within its bundle and reported; it stops checkout but not the basket', async () => {
  const { response, ...result } = await CheckoutUtils.responseHandler(
    shipping({ ...errors(soldOut), ...expired }),
  );
  expect([result, marked(response.cart)]).toEqual([{ status: false, message: soldOut }, ['cup']]);
  expect(dispatch.mock.calls).toEqual([report('cup')]);

  const cart = ObjectMapper.deserialize(Cart, { entries, cartValidationResponse: errors(soldOut) });
  expect([(await CheckoutUtils.responseHandler(cart)).status, marked(cart)]).toEqual([true, ['cup']]);
});

test('a product that an offer shows on two cards is named once', () => {
  const cup = { entryNumber: 3, product: { code: 'cup', name: 'Cup' } };
  const answer = shipping(errors(lowStock), { entries: [{ entries: [cup] }, cup] });
  expect(CheckoutUtils.productsAtFault(answer)).toEqual(['Cup']);
});

test('without a basket the products that the error names are reported', async () => {
  await CheckoutUtils.responseHandler(shipping(errors(soldOut), null));
  expect(dispatch.mock.calls).toEqual([report('named')]);
});
