import { Cart } from '#/features/cart/models/Cart';
import { FodelStation } from '#/features/pickUp/models/FodelStation';
import { ShippingDetails } from '#/features/shipping/models/ShippingDetails';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { collectionSummary, homeSummary, withPaymentChoices } from './summaryRules';

const price = (value: number) => ({ value, currencyIso: 'AED', formattedValue: `AED ${value}` });
const slots = [{ slotNo: 1, startTime: '09:00', endTime: '12:00' }];

const mixedBasket = (flags = {}, cart = {}) =>
  ObjectMapper.deserialize(ShippingDetails, {
    cart: {
      entries: [{ product: { conceptDelivery: true } }, { product: {} }],
      subTotal: price(100.1),
      totalPrice: price(999),
      appliedVouchersInfo: [{ name: 'Welcome', appliedValue: price(10) }],
      ...cart,
    },
    tvgCollectionPointPartnerDetailsData: {
      collectionDeliveryCost: price(10),
      freeDeliveryThreshold: price(200),
    },
    tvgDeliveryData: {
      deliverySlots: [
        { concept: 'KARVEL', deliverySlots: [{ date: '2099-03-05', deliveryPriority: 'E', slots }] },
      ],
      normalDeliveryCost: [
        { key: 'KARVEL', value: price(40) },
        { key: 'NON_RBT_STANDARD_COST', value: price(15.2) },
      ],
      expressDeliveryCost: [{ key: 'KARVEL', value: price(90) }],
      ...flags,
    },
  });

test.each([
  ['a day without a window', {}, -1, 105.3],
  ['an express slot', {}, 0, 195.3],
  ['a later call', { isReschedule: true }, 0, 145.3],
  ['a courier', { courierDelivery: true }, -1, 145.3],
])('the total of a basket with large items and %s', (_, flags, timeIndex, total) => {
  expect(homeSummary(mixedBasket(flags), { estimate: '', pick: { dateIndex: 1, timeIndex } })?.total).toBe(
    total,
  );
});

test('a collection pays for no delivery', () => {
  const summary = collectionSummary(mixedBasket({ isReschedule: true }));
  expect(summary?.total).toBe(90.1);
  expect(summary?.rows).toHaveLength(2);
});

const giftCard = (value: number) => ({ appliedGiftCards: { giftCards: [{ amount: price(value) }] } });

test.each([
  ['nothing else', {}, 100.1, 195.3],
  ['goods from the free threshold on', { subTotal: price(200) }, 190, 295.2],
  ['a gift card and points', { ...giftCard(50), loyaltyDiscount: price(5) }, 45.1, 140.3],
  ['a donation', { donationAmount: price(3) }, 103.1, 198.3],
  ['an amount that a binary number holds a little too small', { donationAmount: price(32.3) }, 132.4, 227.6],
  ['a gift card that paid for a dearer delivery', giftCard(105.3), 0, 90],
])('at a station, and in an express slot, with %s', (_, cart, atStation, inSlot) => {
  const record = mixedBasket({}, cart);
  expect(collectionSummary(record, new FodelStation())?.total).toBe(atStation);
  expect(homeSummary(record, { estimate: '', pick: { dateIndex: 1, timeIndex: 0 } })?.total).toBe(inSlot);
});

test("the payment step's promo code, gift card and donation take the place of the record's, its credit does not", () => {
  const record = mixedBasket({}, { entries: [{ product: {} }], totalPrice: price(85.3), ...giftCard(20) });
  const paid = {
    ...giftCard(50),
    appliedVouchersInfo: [{ name: 'More', appliedValue: price(15) }],
    donationAmount: price(3),
    totalWalletRedeemAmount: price(30),
  };
  const shown = withPaymentChoices(record, ObjectMapper.deserialize(Cart, paid));
  expect(homeSummary(shown, { estimate: '', pick: { dateIndex: -1, timeIndex: -1 } })?.total).toBe(53.3);
});

const delivery = (value: number) => ({
  deliveryCost: price(value),
  conceptSpecificCalculatedDeliveryCost: [{ chargedConcept: 'NON_RBD', deliveryCost: price(value) }],
});

test('large goods of an offer cost what the basket says of their delivery, where no day is offered for them', () => {
  const goods = [{ entryNumber: 0, product: { conceptDelivery: true } }];
  const cart = { entries: [{ entries: goods }], ...delivery(15), totalPrice: price(115.1) };
  const record = mixedBasket({ deliverySlots: [{ concept: 'KARVEL' }] }, cart);
  const summary = homeSummary(record, { estimate: '', pick: { dateIndex: -1, timeIndex: -1 } });
  expect([summary?.rows.at(-1)?.value, summary?.total]).toEqual(['AED 15', 115.1]);
});

const freeShip = { appliedVouchersInfo: [{ name: 'Free delivery', freeShipping: true }] };

test.each([
  ['came', {}, 15, freeShip, 'Free', 40],
  ['came, on the way to a pickup point', {}, 15, { ...freeShip, ...delivery(10) }, 'Free', 40],
  ['went', freeShip, 0, delivery(15), 'AED 15', 55],
  ['went, with same-day delivery', freeShip, 0, { ...delivery(40), samedayDeliveryOrder: true }, 'Free', 40],
])('a promo code for free delivery that %s on the payment step', (_, before, cost, paid, shown, total) => {
  const cart = { ...before, ...delivery(cost), subTotal: price(40), totalPrice: price(40 + cost) };
  const record = ObjectMapper.deserialize(ShippingDetails, { cart });
  const summary = homeSummary(withPaymentChoices(record, ObjectMapper.deserialize(Cart, paid)), {
    estimate: '',
    pick: { dateIndex: -1, timeIndex: -1 },
  });
  expect(summary?.rows.at(-1)?.value).toBe(shown);
  expect(summary?.total).toBe(total);
});
