import { ConfigHelper } from '#/config/ConfigHelper';
import { Cart } from '#/features/cart/models/Cart';
import { DeliveryEstimate } from '#/features/cart/models/DeliveryEstimate';
import { OrderModel } from '#/features/order/models/OrderModel';
import { I18nService } from '#/i18n/I18nService';
import { line } from '#/testing/cartRecords';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { deliveryPromise } from './deliveryPromise';
import { OrderDeliveryMessage } from './OrderDeliveryMessage';

beforeAll(() => I18nService.init());

const both = { regionDeliveryEstimate: '2-3', pincodeDeliveryEstimate: '6-7' };
const scheduled = { product: { code: 'sofa', conceptDelivery: true } };
const usual = { region: 'GCC', overrules: false, tellsDate: false, order: {}, basket: '', told: '' };

test.each<[string, Partial<typeof usual>, Partial<ReturnType<typeof deliveryPromise>>]>([
  [
    "the Gulf's estimate",
    { order: both, told: 'Tomorrow' },
    { estimate: '2-3', message: '', cashLine: 'You’ll get it within 2-3 business days', showsCashLine: true },
  ],
  ["India's estimate", { order: both, region: 'in' }, { estimate: '6-7' }],
  ["the Gulf's estimate in Bahrain's own app", { order: both, region: 'bh' }, { estimate: '2-3' }],
  ['a configured estimate that overrules', { order: both, overrules: true }, { estimate: '8-9' }],
  [
    'a configured estimate that overrules next-day delivery',
    { order: { isNextDay: true }, overrules: true, tellsDate: true, told: 'nextday' },
    {
      message: '8-9 business days',
      cashLine: 'You’ll get it within 8-9 business days',
      showsCashLine: true,
    },
  ],
  [
    'a configured estimate that does not concern what is collected',
    { order: { clickCollect: true }, overrules: true, tellsDate: true, told: 'Pickup in a week' },
    { message: 'Pickup in a week' },
  ],
  ['no estimate at all', {}, { estimate: '8-9' }],
  [
    "the basket's code",
    { basket: 'prefix.standard3-5' },
    { cashLine: 'You’ll get it within 3-5 business days.' },
  ],
  [
    "the basket's code for one day",
    { basket: 'prefix.standard1' },
    { cashLine: 'You’ll get it within 1 business day.' },
  ],
  [
    "large items in a slot, and the basket's code for the rest",
    { basket: 'nextday', order: { customerReservedSlot: [{ key: 'KARVEL' }] } },
    {
      estimate: '1 business day.',
      cashLine: 'The rest of your products should arrive within 1 business day.',
    },
  ],
  [
    "the basket's date",
    { tellsDate: true, told: 'By Monday' },
    { message: 'By Monday', cashLine: 'By Monday' },
  ],
  [
    'a sentence that names days',
    { tellsDate: true, told: 'Pickup in 2-4 business days' },
    { cashLine: 'Pickup in 2-4 business days' },
  ],
  [
    'a date that is a code',
    { tellsDate: true, told: 'prefix.standard3-5' },
    { message: '3-5 business days.' },
  ],
  ['same-day delivery', { tellsDate: true, order: { samedayDeliveryOrder: true } }, { message: '' }],
  [
    'large items in a slot, and the rest tomorrow',
    { tellsDate: true, told: 'nextday', order: { customerReservedSlot: [{ key: 'KARVEL' }] } },
    {
      message: '1 business day.',
      cashLine: 'The rest of your products should arrive within  1 business day.',
    },
  ],
  [
    'large items in a slot, and bare days for the rest',
    { tellsDate: true, told: '2-4', order: { customerReservedSlot: [{ key: 'KARVEL' }] } },
    { cashLine: 'The rest of your products should arrive within  2-4 business days' },
  ],
  ["the answer's date", { tellsDate: true }, { message: 'By Friday' }],
  ['next-day delivery', { order: { isNextDay: true } }, { showsCashLine: false }],
  ['nothing but scheduled lines', { order: { entries: [scheduled] } }, { showsCashLine: false }],
])('an order with %s', (_, change, promised) => {
  const { region, overrules, tellsDate, order, basket, told } = { ...usual, ...change };
  jest.spyOn(ConfigHelper, 'getRegion').mockReturnValue(region);
  jest.spyOn(ConfigHelper, 'shouldOverrideDeliveryProposition').mockReturnValue(overrules);
  jest.spyOn(ConfigHelper, 'getDeliveryDateChangeEnabled').mockReturnValue(tellsDate);
  jest.spyOn(ConfigHelper, 'getDeliveryEstimate').mockReturnValue('8-9');
  const answer = ObjectMapper.deserialize(OrderModel, {
    deliveryEstimateMessage: 'By Friday',
    order: { entries: [line('dress')], ...order },
  });
  const paid = {
    billed: ObjectMapper.deserialize(Cart, { deliveryEstimate: basket }),
    estimate: ObjectMapper.deserialize(DeliveryEstimate, { deliveryEstimateMessage: told }),
  };
  expect(deliveryPromise(answer, paid)).toMatchObject(promised);
});

test('of two speeds at once, the cash texts take next-day and the suffix takes neither', () => {
  expect(OrderDeliveryMessage.codDeliveryMessageBeforeAfterOtpVerificationFor(true, true, false)).toBe(
    'Your order has been confirmed. It should arrive by next business day.',
  );
  expect(OrderDeliveryMessage.deliveryMessageSuffixFor('2-3', true, true, '')).toBe('2-3 business days.');
});
