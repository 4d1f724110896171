import { aed, line } from '#/testing/cartRecords';
import type { ModelClass } from '#/utils/model';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { Order } from '../order/models/Order';
import { OrderDetails } from '../order/models/OrderDetails';
import { BillingDetails } from '../payment/models/BillingDetails';
import { ShippingDetails } from '../shipping/models/ShippingDetails';
import { CartSelector } from './CartSelector';
import { type CartState, initialCartState } from './CartState';
import { BuyNow } from './models/BuyNow';

const stateOf = (records: Partial<CartState>) => ({ cart: { ...initialCartState, ...records } });

// Defaults are stored too, and some of them have keys that must not be missing.
test.each<ModelClass<object>>([ShippingDetails, BuyNow, BillingDetails, Order, OrderDetails])(
  '%p comes back from the store as it went in',
  (type) => {
    const entries = [line('set', 'a', { entries: [line('cup')] })];
    const cart = {
      entries,
      subTotal: aed(5),
      potentialOrderPromotions: [{}],
      cartValidationResponse: { cartEntryErrors: [{}] },
    };
    const read = ObjectMapper.deserialize(type, {
      cart,
      entries,
      installmentData: {},
      deliveryEstimateServiceEnabled: true,
    });
    expect(ObjectMapper.deserialize(type, JSON.parse(JSON.stringify(ObjectMapper.serialize(read))))).toEqual(
      read,
    );
  },
);

test('the way by which checkout began says where the shipping record keeps things', () => {
  const page = { isWalletRedeemEligible: true, clickCollectCustomerData: { email: 'a@example.com' } };
  const read = (shipping: CartState['shipping'], isFromBasket?: boolean) => [
    CartSelector.getIsWalletRedeemEligible(stateOf({ shipping }), isFromBasket),
    CartSelector.getClickAndCollectCustomerData(stateOf({ shipping }), isFromBasket).customerEmail,
  ];
  expect(read(page, true)).toEqual([true, 'a@example.com']);
  expect(read({ tvgBillingPageData: page, deliveryEstimateServiceEnabled: false })).toEqual([
    true,
    'a@example.com',
  ]);
  expect(read(null)).toEqual([false, '']);
});

test.each([
  ['AED 1,200.00', ['1,200', '400']],
  ['', ['400']],
])('paying "%s" in full leads the plans, once at every reading', (fullPaymentAmountFormatted, amounts) => {
  const plans = [{ installmentAmountFormatted: 'AED 400' }];
  const state = stateOf({
    billing: { installmentData: { installmentDetails: { fullPaymentAmountFormatted, plans } } },
  });
  const read = () =>
    CartSelector.getEMIInstallmentDetails(state)?.plans.map(
      (plan) => plan.installmentAmountFormattedWithoutCurrency,
    );
  expect([read(), read()]).toEqual([amounts, amounts]);
});
