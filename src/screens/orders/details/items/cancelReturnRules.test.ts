import { OrderDetails } from '#/features/order/models/OrderDetails';
import { line } from '#/testing/cartRecords';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { judgeRequest, modesOffered } from './cancelReturnRules';

const entry = (entryNumber: number, facts: object = {}) =>
  line('a', 'nimbra', { entryNumber, quantity: 2, isActive: true, ...facts });
const because = (value: string, reasonDescription = '') => ({
  picker: { value, label: value },
  reasonDescription,
});
const orderOf = (entries: object[], facts: object = {}) =>
  ObjectMapper.deserialize(OrderDetails, { entries, ...facts });
const cancel = (cancelReason: string) => ({ mode: 'cancel', cancelReason, pickUpAddress: '' }) as const;
const giveBack = (pickUpAddress = '') => ({ mode: 'return', cancelReason: 'Late', pickUpAddress }) as const;
const collected = { clickCollect: true };

test.each([
  [['CE', 'RE'], {}, ['cancel', 'return']],
  [['RE', 'C'], {}, ['return']],
  [['CI', 'R'], {}, []],
  [['CE'], { cartType: 'GIFTCARD', cancelEligible: false }, []],
  [['CE'], { cartType: 'GIFTCARD', returnsEligible: true }, ['cancel', 'return']],
])('lines %j of an order %j offer %j', (codes, facts, modes) => {
  expect(
    modesOffered(
      orderOf(
        codes.map((code) => entry(0, { status: { code } })),
        facts,
      ),
    ),
  ).toEqual(modes);
});

test.each([
  [orderOf([entry(0, { isActive: false })]), cancel('Late'), /items you’d like to cancel/],
  [orderOf([entry(0, { isActive: false })]), giveBack(), /items you’d like to return/],
  [orderOf([entry(0)]), cancel(''), /reason for the cancellation/],
  [orderOf([entry(0, because(''))]), giveBack(), /reason for the return/],
  [orderOf([entry(0, because('Damaged'))], collected), giveBack(), /pickup address/],
])('obstacle %# is told', (order, choice, alert) => {
  expect(judgeRequest(order, choice)).toEqual({ alert: expect.stringMatching(alert) });
});

test('a return marks the ticked lines that lack a reason or a note', () => {
  const order = orderOf([
    entry(0),
    entry(1, because('ResonNotListed', ' ')),
    entry(2, because('Damaged')),
    entry(3, { isActive: false }),
  ]);
  expect(judgeRequest(order, giveBack())).toMatchObject({
    marked: ['Picker', 'ReasonNote', '', ''].map((errorType) => ({ fieldError: { errorType } })),
  });
});

test.each([
  [cancel('ResonNotListed'), {}, 'ResonNotListed', null, undefined],
  [giveBack('12'), {}, 'Damaged', 'Damaged', undefined],
  [giveBack('12'), collected, 'Damaged', 'Damaged', '12'],
])('%j of an order %j is sent', (choice, facts, reason, memberReason, addressId) => {
  const order = orderOf(
    [
      entry(0, because('Damaged')),
      entry(1, { isActive: false }),
      entry(-1, { ...because('Damaged'), entries: [entry(2)] }),
    ],
    facts,
  );
  expect(judgeRequest(order, choice)).toEqual({
    addressId,
    returnCancelDataList: [
      { entryNumber: '0', qty: '2', reason, bundles: null, note: null },
      { reason, bundles: [{ entryNumber: 2, qty: 2, reason: memberReason }], note: null },
    ],
  });
});
