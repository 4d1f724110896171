import { Address } from '#/models/Address';
import { aed, readRows } from '#/testing/cartRecords';
import { CrashReporter } from '#/utils/CrashReporter';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { BuyNow } from '../../cart/models/BuyNow';
import { Delivery } from './Delivery';
import { DeliverySlot } from './DeliverySlot';
import { ShippingDetails } from './ShippingDetails';

const { deserialize } = ObjectMapper;

jest.useFakeTimers({ now: new Date(2024, 2, 5, 12) });

const slot = (slotNo: number, id = '') => ({ slotNo, id, startTime: '10:00', endTime: '14:00' });
const day = (date: string, ...slots: object[]) => ({ date, slots });
const offering = (...deliverySlots: object[]) => ({ deliverySlots: [{ concept: 'a', deliverySlots }] });

test.each<[string, object | undefined, string[]]>([
  ['none', undefined, ['home']],
  ['no brand', { deliverySlots: [] }, ['home']],
  ['only today', offering(day('05 Mar 2024')), ['home']],
  [
    'days with windows',
    offering(day('2024-03-10', slot(1)), day('08 Mar 2024', slot(1))),
    ['05 Mar 2024', '08 Mar 2024', '2024-03-10'],
  ],
  [
    'a first day without windows',
    offering(day('2024-03-10'), day('2024-03-08', slot(1))),
    ['2024-03-10', '2024-03-08'],
  ],
])('the days shown where the scheduled data holds %s', (_, tvgVPRTDeliveryData, dates) => {
  const stored = ObjectMapper.copy(
    deserialize(ShippingDetails, { tvgVPRTDeliveryData, tvgDeliveryData: offering(day('home')) }),
  );
  expect(stored.tvgDeliveryData.days.map(({ date }) => date)).toEqual(dates);
});

test("a courier's charge for one area is not added to the slots of the next", () => {
  const costs = { normalDeliveryCost: [{ key: 'a', value: aed(40) }] };
  const details = deserialize(ShippingDetails, {
    cart: { entries: [{ product: { conceptDelivery: true } }] },
    tvgVPRTDeliveryData: { ...offering(), ...costs, courierDelivery: true },
    tvgDeliveryData: { ...offering(), ...costs },
  });
  expect(readRows(details.vprtSummaryInfo())).toEqual(['Furniture & Large Items Shipping | AED 40']);
  details.awaitVprtSlots();
  expect(details.vprtSummaryInfo()).toEqual([]);
  expect(details.tvgDeliveryData).toMatchObject({
    normalDeliveryCost: [{ value: { value: 40 } }],
    deliverySlots: [{ concept: 'a' }],
  });
});

const large = (entryNumber: number) => ({ entryNumber, product: { conceptDelivery: true } });

test.each<[string, object, boolean]>([
  ['days', offering(day('2024-03-10', slot(1))), true],
  ['a later call', { isReschedule: true }, true],
  ['a courier', { courierDelivery: true }, true],
  ['a brand without days', offering(), false],
  ['a brand and nothing more', { deliverySlots: [{ concept: 'a' }] }, false],
  ['no brand', { deliverySlots: [] }, false],
  ['nothing', {}, false],
])('where an area offers %s, the large goods of an offer wait for their slot: %s', (_, answer, isAwaited) => {
  const [bound, loose] = [[{ entries: [large(0)] }], [large(0)]].map((entries) => {
    const details = deserialize(ShippingDetails, { cart: { entries }, tvgDeliveryData: offering() });
    details.awaitVprtSlots();
    details.homeDeliveryData = deserialize(Delivery, answer);
    return ObjectMapper.copy(details);
  });
  expect([bound.needsSlot, loose.needsSlot]).toEqual([isAwaited, true]);

  // The next area is asked as well, also after an address without one.
  expect(bound.isHaveVprt).toBe(true);
  bound.resetVprtSlots();
  expect([bound.needsSlot, bound.isHaveVprt]).toEqual([false, true]);
  bound.awaitVprtSlots();
  expect(bound.tvgDeliveryData.deliverySlots).toMatchObject([{ concept: 'a' }]);
});

test.each<[string, object, object]>([
  ['an offer whose brand the backend does not name', {}, { normalDeliveryCost: [] }],
  ['a set that is a product itself', { product: { code: 'set' } }, offering(day('2024-03-10', slot(1)))],
])('nobody is asked when the large goods of %s come', (_, heading, tvgDeliveryData) => {
  const cart = { entries: [{ ...heading, entries: [large(0)] }] };
  const details = deserialize(ShippingDetails, { cart, tvgDeliveryData });
  expect([details.isHaveVprt, details.needsSlot]).toEqual([false, false]);
});

test.each(['+0400', '+1400', '-0900', 'Z'])('a day written as its midnight at %s stays that day', (zone) => {
  expect(deserialize(DeliverySlot, day(`2024-03-08T00:00:00${zone}`)).dateForApi).toBe('08-03-2024');
});

test.each([
  [
    [slot(3), slot(10), slot(3), slot(1)],
    [1, 3, 10],
  ],
  [
    [slot(1, '9'), slot(2, '10'), slot(3, '9')],
    [2, 1],
  ],
  [[{ slotNo: 1, startTime: '10:00' }, slot(2)], [2]],
])('windows come once, in order and with both their times (%#)', (slots, numbers) => {
  jest.spyOn(CrashReporter, 'updateCrash').mockImplementation(() => {});
  expect(deserialize(DeliverySlot, { slots }).slots.map(({ slotNo }) => slotNo)).toEqual(numbers);
});

test.each([
  [undefined, -1, -1],
  [{ date: '2024-03-08', slot: slot(2) }, 1, 1],
  [{ date: '2024-03-08', slot: slot(2), deliveryPriority: 'E' }, -1, 1],
  [{ date: '2024-03-08' }, 1, -1],
  [{ date: '2024-03-08', slot: { slotNo: 2, startTime: '10:00' } }, 1, 1],
])('the reservation %j is found among the days', (value, dayIndex, windowIndex) => {
  const delivery = deserialize(Delivery, {
    ...offering(day('2024-03-08', slot(2), slot(1))),
    customerReservedSlot: [{ value }],
  });
  expect([delivery.selectedDeliveryDateSlotIndex, delivery.selectedDeliveryTimeSlotIndex]).toEqual([
    dayIndex,
    windowIndex,
  ]);
});

test('"buy now" keeps a new address first under its own key, and adds up its vouchers without residue', () => {
  const buyNow = deserialize(BuyNow, {
    deliveryEstimateServiceEnabled: false,
    addresses: [{ id: 'A' }, { id: 'B', defaultAddress: true }, { id: 'C' }],
    tvgBillingPageData: {
      cart: { appliedVouchersInfo: [{ appliedValue: aed(19.9) }, {}, { appliedValue: aed(29.9) }] },
    },
  });
  buyNow.AddShippingAddressOnFirst = new Address({ id: 'N' });
  expect(ObjectMapper.serialize(buyNow).addresses).toMatchObject([
    { id: 'N' },
    { id: 'B' },
    { id: 'A' },
    { id: 'C' },
  ]);
  expect(buyNow.getVouchersAmount()).toBe(49.8);
});

test.each<[boolean, boolean, string[]]>([
  [
    true,
    false,
    [
      'Subtotal: | AED 900',
      'Furniture & Large Items Shipping | AED 50',
      'Standard Ground Shipping: | Free | 2 days',
      'Cash on Delivery charge | AED 10',
    ],
  ],
  [
    false,
    false,
    ['Subtotal: | AED 900', 'Furniture & Large Items Shipping | AED 70', 'Cash on Delivery charge | AED 10'],
  ],
  [true, true, ['Subtotal: | AED 900']],
])('the summary with scheduled rows: %s, without shipping: %s', (isVprt, withoutShipping, rows) => {
  const details = deserialize(ShippingDetails, {
    cart: {
      subTotal: aed(900),
      paymentCost: aed(10),
      entries: [{ product: { conceptDelivery: true } }],
      conceptSpecificCalculatedDeliveryCost: [
        { chargedConcept: 'a-RBD', deliveryType: 'x', deliveryCost: aed(70) },
      ],
    },
    tvgDeliveryData: {
      isReschedule: true,
      expressDeliveryCost: [{ key: 'a' }],
      normalDeliveryCost: [
        { key: 'a', value: aed(50) },
        { key: 'NON_RBT_STANDARD_COST', value: aed(0) },
      ],
    },
  });
  expect(readRows(details.orderSubTotalSummaryShipping(isVprt, '2 days', withoutShipping))).toEqual(rows);
});
