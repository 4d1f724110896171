import { ConfigHelper } from '#/config/ConfigHelper';
import { aed, line, readRows } from '#/testing/cartRecords';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { Order } from './Order';
import { OrderDetails } from './OrderDetails';
import { OrderModel } from './OrderModel';

test.each([
  ['COD_PAYMENT_MODE', 'Cash on Delivery charge | AED 7'],
  ['PAYPAL', 'Total in USD | $ 12.5'],
])('the summary of an order paid by %s', (code, paymentRow) => {
  const order = ObjectMapper.deserialize(OrderDetails, {
    paymentMode: { code, name: code, enabled: true, threshold: 0 },
    regionDeliveryEstimate: '2 days',
    pincodeDeliveryEstimate: '2 days',
    subTotal: aed(100),
    loyaltyDiscount: aed(5),
    loyaltyInfo: { loyaltyID: 'velora' },
    totalGiftCardDiscount: aed(20),
    appliedVouchersInfo: [{ name: 'Ten', appliedValue: aed(10) }, {}],
    paymentCost: aed(7),
    totalPriceInUSD: { value: 12.5 },
  });
  expect(readRows(order.orderSubTotalSummary)).toEqual([
    'Subtotal: | AED 100 | 2 days',
    'Velora Savings: | - AED 5',
    'Gift Card | AED 20',
    'Ten | -AED 10',
    'PROMOCODE',
    paymentRow,
  ]);
});

const lines = [
  line('a', 'nimbra', { totalPrice: aed(300) }),
  line('b', 'nimbra', { totalPrice: aed(310.5) }),
];

test.each([
  ['2-4', 'Processing', 610.5, ['Subtotal: | AED 610.50']],
  ['2 days', 'Delivered', 610.5, ['Subtotal: | AED 610.50']],
  ['2 days', 'Shipped', 580.5, ['Subtotal: | AED 610.50 | 2 days', 'Offer savings | - AED 30']],
])('estimated at "%s", %s, goods for %d: the lines add up, and nothing is promised too late', (...facts) => {
  const [regionDeliveryEstimate, progressStatus, subTotal, rows] = facts;
  const order = ObjectMapper.deserialize(OrderDetails, {
    entries: lines,
    subTotal: aed(subTotal),
    regionDeliveryEstimate,
    pincodeDeliveryEstimate: regionDeliveryEstimate,
    progressStatus,
  });
  expect(readRows(order.orderSubTotalSummary)).toEqual(rows);
});

test.each([
  [true, {}, '2-3 business days'],
  [true, { clickCollect: true }, 'Next business day'],
  [true, { progressStatus: 'Delivered' }, ''],
  [false, {}, 'Next business day'],
  [false, { deliveryEstimateMessage: '' }, ''],
])(
  'a configured estimate that overrules (%s) is told of the delivery of %j: %s',
  (overrules, facts, note) => {
    jest.spyOn(ConfigHelper, 'shouldOverrideDeliveryProposition').mockReturnValue(overrules);
    jest.spyOn(ConfigHelper, 'getDeliveryDateChangeEnabled').mockReturnValue(true);
    jest.spyOn(ConfigHelper, 'getDeliveryEstimate').mockReturnValue('2-3');
    const order = ObjectMapper.deserialize(OrderDetails, {
      deliveryEstimateMessage: 'torvane.non.karvel.nextday.delivery.message',
      conceptSpecificCalculatedDeliveryCost: [{ chargedConcept: 'NON_RBD', deliveryCost: aed(0) }],
      ...facts,
    });
    expect(order.shippingAndVPRTSummary.map(({ description }) => description)).toEqual([note]);
  },
);

test.each([
  [['CE', 'C'], 'Placed', true],
  [['CI', 'C'], 'Placed', false],
  [['C'], 'Cancelled', false],
])('a cash order with lines %j, %s, waits for its code: %s', (statuses, progressStatus, awaitsCode) => {
  const entries = statuses.map((code) => line(code, 'a', { status: { code } }));
  const record = { entries, progressStatus, isOtpRequiredForOrder: true };
  expect(ObjectMapper.deserialize(OrderDetails, record).awaitsCode).toBe(awaitsCode);
  expect(ObjectMapper.deserialize(OrderDetails, { ...record, isOtpRequiredForOrder: false }).awaitsCode).toBe(
    false,
  );
});

test.each([
  [{}, false],
  [{ memberLinkingStatus: 'UNLINKED' }, false],
  [{ memberStatus: 'Active' }, true],
])('an order that tells %j of the loyalty account is linked to one: %s', (loyaltyMemberData, isLinked) => {
  expect(ObjectMapper.deserialize(Order, { loyaltyMemberData }).loyaltyMemberData.isLinkedToUser).toBe(
    isLinked,
  );
  expect(ObjectMapper.deserialize(OrderDetails, { loyaltyMemberData }).isLoyaltyLinkedToUser).toBe(isLinked);
});

test('the goods of an offer stand under their brand, whose heading names no product', () => {
  const entries = [
    { entries: [line('cup', 'b'), line('plate', 'b')] },
    line('set', 'a', { entries: [line('b')] }),
  ];
  const sections = ObjectMapper.deserialize(OrderDetails, { entries }).entriesByConcept;
  expect(sections.map(({ concept }) => concept.code)).toEqual(['b', 'a']);
});

const reserved = [{ key: 'a' }];

test.each<[{ order?: object; vprtConfirmedDeliverySlot?: object[] }, string[], boolean]>([
  [{ order: { customerReservedSlot: reserved } }, ['sofa', 'sofa'], true],
  [{ vprtConfirmedDeliverySlot: reserved }, ['sofa'], true],
  [{ order: { isReschedule: true } }, ['sofa'], true],
  [{}, ['sofa'], false],
  [{ vprtConfirmedDeliverySlot: reserved }, ['sofa', 'cup'], false],
])('an answer with %j and an offer of %j comes in a slot as a whole: %s', (facts, codes, isWhole) => {
  const goods = codes.map((code, entryNumber) => ({
    entryNumber,
    product: { code, conceptDelivery: code === 'sofa' },
  }));
  const order = { ...facts.order, entries: [{ entries: goods }] };
  const answer = ObjectMapper.deserialize(OrderModel, { ...facts, order });
  expect(answer.isScheduledWhole).toBe(isWhole);
});

test('tracking is told of the items of a bundle, each at the price of one', () => {
  const items = [
    line('cup', 'a', { quantity: 2, totalPrice: aed(25) }),
    line('plate', 'b', { quantity: 0, totalPrice: aed(9) }),
  ];
  expect(
    ObjectMapper.deserialize(Order, { entries: [line('set', 'a', { entries: items })] }).orderItems,
  ).toMatchObject([
    { productCode: 'cup', price: '12.50', quantity: 2, conceptCode: 'a' },
    { productCode: 'plate', price: '9', quantity: 1, conceptCode: 'b' },
  ]);
});
