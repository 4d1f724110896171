import { ConfigHelper } from '#/config/ConfigHelper';
import { aed, line, readRows } from '#/testing/cartRecords';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { Cart } from './Cart';
import { Entries } from './Entries';
import { LoyaltyInfo } from './LoyaltyInfo';

const cartOf = (record: object) => ObjectMapper.deserialize(Cart, record);

test.each<[string, object, string[]]>([
  ['nothing', {}, []],
  [
    'free delivery',
    { subTotal: aed(450), deliveryCost: aed(0), shippingCostInfo: '(with VAT)' },
    ['Subtotal: | AED 450 | with VAT'],
  ],
  [
    'discounts, which the subtotal still holds',
    { subTotal: aed(1234.5), productDiscounts: aed(0.25) },
    ['Subtotal: | AED 1,234.75', 'Offer savings | -AED 0.25'],
  ],
  [
    'everything',
    {
      subTotal: aed(450),
      paymentCost: aed(10),
      totalWalletRedeemAmount: aed(20),
      deliveryCost: aed(15),
      loyaltyDiscount: aed(5),
      appliedVouchersInfo: [
        { appliedValue: aed(30) },
        { name: 'Tiny', appliedValue: aed(0.5) },
        { name: 'Idle', appliedValue: aed(0) },
      ],
      appliedGiftCards: { giftCards: [{ amount: aed(40) }] },
      cardDiscount: aed(50),
      donationAmount: aed(2),
    },
    [
      'Subtotal: | AED 450',
      'Cash on Delivery charge | AED 10',
      'My credit | - AED 20',
      'Standard Ground Shipping: | AED 15',
      'PROMOCODE | -AED 30',
      'Tiny | -AED 0.50',
      'Gift card | -AED 40',
      'Card discount | -AED 50',
      'Donation | AED 2',
    ],
  ],
])('the summary of a basket with %s', (_, record, rows) => {
  expect(readRows(cartOf(record).orderSubTotalSummaryBasket)).toEqual(rows);
});

test.each([
  ['a full answer', { entries: [line('shirt', 'a')], totalUnitCount: 1 }, true],
  ['an empty basket', { entries: [], totalUnitCount: 0 }, true],
  ['a short answer, which names no lines', { totalUnitCount: 2 }, false],
])('%s tells all that the basket holds: %s', (_, record, isWhole) => {
  expect(cartOf(record).isWhole).toBe(isWhole);
});

test('a large item that an offer shows on two cards is scheduled once', () => {
  const sofa = { entryNumber: 0, product: { code: 'sofa', conceptDelivery: true } };
  expect(cartOf({ entries: [{ entries: [sofa] }, sofa] }).getVprtProduct).toHaveLength(1);
});

const store = { deliveryPointOfService: { isClickCollect: true, displayName: 'Creek Mall' } };

test.each([
  ['heading names', { ...store, entries: [{}] }],
  ['goods name', { entries: [{}, store] }],
])('an offer whose %s a store is collected there', (_, offer) => {
  expect(cartOf({ entries: [offer] }).entries[0].collectedAt.displayName).toBe('Creek Mall');
});

test('lines stand under their brand, a bundle under that of its first item', () => {
  const bundle = line('set', 'a', { entries: [line('cup', 'b'), line('plate', 'a')] });
  const cart = cartOf({ entries: [line('shirt', 'a'), line('sofa', 'b'), bundle, line('jeans', 'a')] });
  const codes = (entries: readonly Entries[]) => entries.map(({ productCode }) => productCode).join(' ');

  expect(cart.entriesByConcept.map(({ concept, data }) => `${concept.code}: ${codes(data)}`)).toEqual([
    'a: shirt jeans',
    'b: sofa set',
  ]);
  expect(codes(cart.cartEntries)).toBe('shirt sofa cup plate jeans');
  cart.entriesByConcept[0].data[0].isActive = true;
  expect(cart.entries[0].isActive).toBe(false);
});

test.each([
  ['', undefined, false, 'configured'],
  ['2 days', '', false, '2 days'],
  ['2 days', 'tomorrow', false, 'tomorrow'],
  ['2 days', 'tomorrow', true, 'configured'],
])('the estimates "%s" and "%s", overruled: %s', (deliveryEstimate, ofAddress, isOverruled, expected) => {
  jest.spyOn(ConfigHelper, 'getDeliveryEstimate').mockReturnValue('configured');
  jest.spyOn(ConfigHelper, 'shouldOverrideDeliveryProposition').mockReturnValue(isOverruled);
  const cart = cartOf({ deliveryEstimate });
  expect(cart.deliveryEstimateWith(ofAddress)).toBe(expected);
  expect(ObjectMapper.serialize(cart).deliveryEstimate).toBe(deliveryEstimate);
});

test.each([
  [3, 90, 120, '30', '40'],
  [3, 100, 90, '33.33', '33.33'],
  [0, 50, 50, '50', '50'],
])('%d units for %d, formerly %d', (quantity, total, base, price, basePrice) => {
  const entry = ObjectMapper.deserialize(Entries, { quantity, totalPrice: aed(total), basePrice: aed(base) });
  expect(entry.price).toEqual({ price, basePrice });
});

test.each([
  [0, 251, 12.53],
  [100, 100, 5],
])('with %d points spent, %d are in play', (currentRedeemedPoints, burnPoints, burnValuesPerPoint) => {
  const info = new LoyaltyInfo({ currentRedeemedPoints, maxRedeemablePoints: 250.6, valuePerPoint: 0.05 });
  expect(info).toMatchObject({ burnPoints, burnValuesPerPoint });
});
