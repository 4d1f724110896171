import { AnalyticsActions as A } from '#/events/AnalyticsActions';
import type { TrackingAction } from '#/events/TrackingAction';
import { Cart } from '#/features/cart/models/Cart';
import { Order } from '#/features/order/models/Order';
import { aed } from '#/testing/cartRecords';
import { vendorCalls } from '#/testing/vendorCalls';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { MoengageTracker } from './MoengageTracker';

const two = (name: string, brand?: string) => ({
  quantity: 2,
  product: { code: name, name, concept: { name: 'Orvella' }, brand: { name: brand } },
});
const goods = { totalPrice: aed(94), entries: [two('Shirt', 'Kappa'), two('Hat')] };
const deliveryAddress = { firstName: 'Layla', formattedAddress: 'Villa 12', town: 'Dubai', postalCode: '00' };
const bare = ObjectMapper.deserialize(Cart, goods);
const cart = ObjectMapper.deserialize(Cart, { ...goods, deliveryAddress });
const order = ObjectMapper.deserialize(Order, { ...goods, deliveryAddress, code: '700', status: 'CREATED' });
const details = { selectedDeliverySpeed: 'STANDARD' };

async function sent({ payload }: TrackingAction) {
  await MoengageTracker.trackEvent(payload);
  return vendorCalls('marketing').map(([, name, attributes]) => [name, attributes]);
}

test.each<[string, string, TrackingAction, object]>([
  [
    'a basket counts its lines, and names a brand only where there is one',
    'EVENT_BASKET_VIEW',
    A.trackBasketViewed(bare),
    { 'Total quantity': 2, 'Product name': ['Shirt', 'Hat'], 'brand/concept': ['Kappa/Orvella'] },
  ],
  [
    'a basket’s delivery has its amount as a number',
    'EVENT_SHIPPING',
    A.trackShipping({ details, cart }),
    { 'First name': 'Layla', Add_address: 'Villa 12', Mode_shipping: '', Amount: 94 },
  ],
  [
    'the delivery of “Buy now” has names of its own, and its amount as a text',
    'EVENT_SHIPPING',
    A.trackShipping({ details: { tvgBillingPageData: { ...details, cart } } }),
    { kMoKeyFirstName: 'Layla', Mode_shipping: 'STANDARD', Amount: '94' },
  ],
  [
    'a bill',
    'EVENT_BILLING',
    A.trackBilling({ paymentMode: 'COD', billingDetails: { cart } }),
    { 'Shipping details': 'Villa 12', 'Total Price': 94, Quantity: 2, 'payment Mehtod': 'COD' },
  ],
  [
    'a bill without an address tells the way to pay alone',
    'EVENT_BILLING',
    A.trackBilling({ paymentMode: 'COD', billingDetails: { cart: bare } }),
    { 'First name': '', 'Total Price': 0, Quantity: 0, 'payment Mehtod': 'COD' },
  ],
  [
    'a payment without vouchers',
    'EVENT_PAYMENT_STATUS',
    A.trackPayment({ order }),
    { 'Payment status': 'CREATED', mo_orderId: '700', Order_Address_Pin: '00', Coupon_Code_Applied: false },
  ],
  [
    'the basket’s field for a code',
    'EVENT_COUPONCODE_BASKET_FIRST',
    A.trackCouponUseHere({ cart, from: 'basket' }),
    { Amount: 94, 'Cart Value': 94, Currency: 'AED' },
  ],
  [
    'a code refused at the payment',
    'EVENT_COUPONCODE_CHECKOUT_SECOND',
    A.trackCouponApplied({ cart, from: 'payment', code: 'OLD', status: 'Error' }),
    { 'Coupon Code': 'OLD', Status: 'Error' },
  ],
])('%s', async (_, name, action, general) => {
  expect(await sent(action)).toMatchObject([[name, { general }]]);
});

test('a delivery without an address has no attributes, and an empty code is no event', async () => {
  await sent(A.trackCouponApplied({ cart, from: 'basket', code: '', status: 'Error' }));
  expect(await sent(A.trackShipping({ details, cart: bare }))).toEqual([
    ['EVENT_SHIPPING', { general: {}, dates: {} }],
  ]);
});
