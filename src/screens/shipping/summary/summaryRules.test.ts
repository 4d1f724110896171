import { ShippingDetails } from '#/features/shipping/models/ShippingDetails';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { collectionSummary, homeSummary } from './summaryRules';

const price = (value: number) => ({ value, currencyIso: 'AED', formattedValue: `AED ${value}` });
const slots = [{ slotNo: 1, startTime: '09:00', endTime: '12:00' }];

const mixedBasket = (flags = {}) =>
  ObjectMapper.deserialize(ShippingDetails, {
    cart: {
      entries: [{ product: { conceptDelivery: true } }, { product: {} }],
      subTotal: price(100.1),
      totalPrice: price(999),
      appliedVouchersInfo: [{ name: 'Welcome', appliedValue: price(10) }],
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
