import { ConfigHelper } from '#/config/ConfigHelper';
import type { ApiClientErrorDetails } from '#/http/ApiClientError';
import { aed, readRows } from '#/testing/cartRecords';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { Delivery } from '../shipping/models/Delivery';
import { DeliverySlot } from '../shipping/models/DeliverySlot';
import { SlotCostData } from '../shipping/models/SlotCostData';
import { CartUtils } from './CartUtils';
import { DeliveryMode } from './models/DeliveryMode';
import { Entries } from './models/Entries';
import type { UndoEntry } from './undoStacks';

const { deserialize } = ObjectMapper;

jest.spyOn(ConfigHelper, 'getCountryCode').mockReturnValue('kw');
jest.spyOn(ConfigHelper, 'getApiErrorMessagesByError').mockImplementation((code) => `text of ${code}`);

const charge = (chargedConcept: string, deliveryType: string, value: number) => ({
  deliveryCost: { chargedConcept, deliveryType, deliveryCost: aed(value) },
});
const reserved = (deliveryPriority: string) => ({ reservedSlot: { deliveryPriority, message: 'Monday' } });

test.each<[string, object, object, string]>([
  [
    'a normal day',
    { ...charge('a-RBD', 'x', 0), ...reserved('N') },
    {},
    'Furniture & Large Items Shipping | Free | Monday',
  ],
  [
    'an express day',
    { ...charge('a-RBD', 'torvane-kw-express-1', 30), ...reserved('E') },
    {},
    'Furniture & Large Items Shipping (Express) | AED 30 | Monday',
  ],
  ['large items without a day', charge('a-RBD', 'x', 20), {}, 'Furniture & Large Items Shipping | AED 20'],
  ['small items', charge('NON_RBD', 'x', 10), {}, 'Standard Ground Shipping | AED 10 | 3-5 business days.'],
  [
    'the same day',
    charge('NON_RBD', 'x', 10),
    { code: 'sameday-shipping', deliveryCost: aed(25) },
    'Same-day delivery | AED 25',
  ],
])('the delivery row of %s', (_, record, mode, row) => {
  const slotCost = deserialize(SlotCostData, record);
  expect(
    readRows([CartUtils.getVprtSummary(slotCost, deserialize(DeliveryMode, mode), 'prefix.standard3-5')]),
  ).toEqual([row]);
  expect(slotCost).toEqual(deserialize(SlotCostData, record));
});

const express = [{ key: 'a', value: aed(30) }];

test.each([
  [{ deliveryPriority: 'N' }, express, 10],
  [{ deliveryPriority: 'N' }, [], 10],
  [{ deliveryPriority: 'E' }, express, 30],
  [{ deliveryPriority: 'E', deliveryCharges: aed(0) }, express, 0],
])('a picked day %j, beside the express costs %j, costs %d', (record, expressDeliveryCost, costValue) => {
  const delivery = deserialize(Delivery, {
    deliverySlots: [{ concept: 'a' }],
    expressDeliveryCost,
    normalDeliveryCost: [
      { key: 'b', value: aed(99) },
      { key: 'a', value: aed(10) },
    ],
  });
  const day = deserialize(DeliverySlot, {
    date: '2025-01-05',
    slot: { startTime: '10:00', endTime: '14:00' },
    ...record,
  });
  expect(CartUtils.orderSummeryForSelectedSlot(day, delivery)).toMatchObject([
    { costValue, concept: 'a', isVprt: true, description: '5 Jan 2025 between 10:00 - 14:00' },
  ]);
});

test.each<[object, boolean, object | undefined]>([
  [
    { promotionApplied: true, productPromoMsg: '2 for 50.00 - You Have Saved 10.00' },
    false,
    { description: '2 for 50 ', link: '' },
  ],
  [
    { promotionApplied: true, productPromoMsg: 'Eid Al-Fitr offer-You have saved 10' },
    false,
    { description: 'Eid Al-Fitr offer' },
  ],
  [
    { multiProductPromotion: true, entries: [{ promotionApplied: true }], productPromoMsg: 'T-shirts' },
    false,
    { description: 'T-shirts' },
  ],
  [{ potentialPromotion: true }, false, undefined],
  [{ potentialPromotion: true, browseUrl: '/c/sale' }, true, { link: '/c/sale' }],
  [
    { potentialPromotion: true, multiProductPromoTitle: 'Mix & match: 1/2 = ?' },
    true,
    { link: '/search?q=allPromotions.en:Mix%20%26%20match%3A%201%2F2%20%3D%20%3F' },
  ],
  [{ multiProductPromotion: true, entries: [{ potentialPromotion: true }] }, true, { link: '' }],
])('the offer of %j', (record, showsMissed, block) => {
  expect(CartUtils.getPromotionContent(deserialize(Entries, record), showsMissed)).toEqual(
    block && expect.objectContaining(block),
  );
});

const refusal = (type: string, message: string) => ({
  errorType: type,
  message: 'Sorry',
  errors: [{ type, message }],
});

test.each<[ApiClientErrorDetails, string, threshold?: number]>([
  [
    refusal('CommerceCartModificationError', 'cart.threshold.breach'),
    'You’ve reached the maximum quantity for this product',
  ],
  [refusal('CommerceCartModificationError', 'other'), 'You cannot add more than 7 products'],
  [refusal('CommerceCartModificationError', 'other'), 'Sorry', 0],
  [refusal('InsufficientStockError', 'other'), 'text of InsufficientStockError'],
  [refusal('CartError', 'other'), 'Sorry'],
  [{ message: 'X' }, 'text of X'],
])('the text of %j', (details, text, threshold = 7) => {
  expect(CartUtils.getCartError(details, threshold)).toBe(text);
});

test('a line pressed twice is removed once, and one taken back not at all', () => {
  jest.useFakeTimers();
  let stack: readonly UndoEntry[] = [];
  const store = (next: typeof stack) => {
    stack = next;
  };
  const removed: string[] = [];
  for (const code of ['a', 'b', 'a']) {
    const next = CartUtils.setProductStack(code, stack, store);
    CartUtils.setTimer(code, next, ({ productCode }) => removed.push(productCode), store, 5000);
  }
  CartUtils.clearTimer('b', stack, store);
  jest.runAllTimers();
  jest.useRealTimers();
  expect(removed).toEqual(['a']);
  expect(stack).toMatchObject([{ isUndoPress: false }, { isUndoPress: true }]);
});
