import { ShippingDetails } from '#/features/shipping/models/ShippingDetails';
import { Address } from '#/models/Address';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { noPick } from '../slots/slotRules';
import { type Choices, nextStep } from './nextStep';

const address = ObjectMapper.deserialize(Address, {
  line1: 'Villa',
  area: { latitude: '25.1', longitude: '55.2' },
});
const slots = [{ slotNo: 7, startTime: '09:00', endTime: '12:00' }];
const days = [
  { date: '2099-03-05', deliveryPriority: 'E', slots, deliveryCharges: { value: 90 } },
  { date: '2099-03-06', slots },
];
const sofa = { entryNumber: 0, product: { conceptDelivery: true } };
const recordOf = (line: object, deliverySlots: object[] = [], flags = {}) =>
  ObjectMapper.deserialize(ShippingDetails, {
    cart: { entries: [line] },
    tvgDeliveryData: { deliverySlots: [{ concept: 'KARVEL', deliverySlots }], ...flags },
  });
const step = (choices: Partial<Choices>) =>
  nextStep({
    code: '7',
    record: recordOf({ product: {} }),
    address,
    pick: noPick,
    isSameDay: false,
    ...choices,
  });
const picked = (dateIndex: number, timeIndex: number, flags = {}) => ({
  record: recordOf(sofa, days, flags),
  pick: { dateIndex, timeIndex },
});
const offerWithoutDays = { record: recordOf({ entries: [sofa] }) };

test.each<[string, Partial<Choices>, string]>([
  ['no address, whatever else is missing', { ...picked(-1, -1), address: undefined }, 'Address'],
  ['no day', picked(-1, -1), 'Date'],
  ['today', picked(0, 0), 'Date'],
  ['a day that is no longer offered', picked(3, 0), 'Date'],
  ['no window', picked(1, -1), 'Time'],
  ['a window that is no longer offered', picked(1, 1), 'Time'],
  [
    'large goods of an offer, for an area that is not answered for yet',
    { ...offerWithoutDays, isUnanswered: true },
    'Date',
  ],
  [
    'large goods that a courier brought to the area before',
    { ...picked(-1, -1, { courierDelivery: true }), isUnanswered: true },
    'Date',
  ],
])('the way is barred by %s', (_, choices, missing) => {
  expect(step(choices)).toEqual({ obstacle: `checkOut:selectDelivery${missing}` });
});

const noSlot = { date: '', startTime: '', slotNo: 0, concept: 'KARVEL' };

test.each<[string, Partial<Choices>, object]>([
  [
    'a saved address',
    { isSameDay: true },
    { isClickCollect: false, samedayDeliverySelected: true, address: { latitude: '' } },
  ],
  ['a typed address', { isTyped: true }, { address: { latitude: '25.1', longitude: '55.2' } }],
  ['large goods of an offer, where no day is offered', offerWithoutDays, { address: { latitude: '' } }],
  [
    'an express slot',
    picked(1, 0, { liteAssemblyRequired: true }),
    {
      address: {
        latitude: '25.1',
        slots: [{ date: '05-03-2099', slotNo: 7, expressSlot: true, concept: 'KARVEL' }],
        deliveryCharges: 90,
        assemblyRequired: true,
      },
    },
  ],
  [
    'a day without a charge',
    picked(2, 0),
    { address: { slots: [{ expressSlot: false }], deliveryCharges: 0 } },
  ],
  [
    'a later call, whatever was picked',
    picked(1, 0, { isReschedule: true }),
    { isReschedule: true, address: { slots: [noSlot], reschedulingRequired: true } },
  ],
  [
    'a courier',
    picked(-1, -1, { courierDelivery: true }),
    { address: { slots: [noSlot], courierDelivery: true } },
  ],
])('the hand-off for %s', (_, choices, handOff) => {
  expect(step(choices)).toMatchObject({ handOff });
});

test.each([
  ['of a home delivery that was begun', picked(1, -1)],
  ['of an offer but that its large goods need assembly', offerWithoutDays],
])('a collection carries nothing %s', (_, choices) => {
  const collection = {
    customerName: 'A B',
    email: 'a@b.co',
    mobileNumber: '+9715',
    storeCode: 'S',
    defaultPOS: true,
  };
  expect(step({ ...choices, collection, isSameDay: true }).handOff).toEqual({
    code: '7',
    isClickCollect: true,
    clickCollectStore: collection,
    isSelfAssembly: true,
    isReschedule: false,
    samedayDeliverySelected: false,
  });
});
