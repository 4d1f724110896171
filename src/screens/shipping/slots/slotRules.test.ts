import { Delivery } from '#/features/shipping/models/Delivery';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { pickedSlot, pickInForce } from './slotRules';

const window = (id: string) => ({ id, startTime: '09:00', endTime: '12:00' });
/** An express day is written "2099-03-05 E". */
const day = ([written, ...ids]: [date: string, ...windows: string[]]) => {
  const [date, deliveryPriority] = written.split(' ');
  return { date, deliveryPriority, slots: ids.map(window) };
};
const offering = (...days: Parameters<typeof day>[0][]) =>
  ObjectMapper.deserialize(Delivery, { deliverySlots: [{ deliverySlots: days.map(day) }] });

test.each([
  ['the same days', offering(['2099-03-05', 'a'], ['2099-03-06', 'b', 'c']), [2, 1]],
  ['an earlier day more', offering(['2099-03-04', 'x'], ['2099-03-05', 'a'], ['2099-03-06', 'c']), [3, 0]],
  [
    'the same day by express before it',
    offering(['2099-03-05', 'a'], ['2099-03-06 E', 'b', 'c'], ['2099-03-06', 'b', 'c']),
    [3, 1],
  ],
  ['the window gone', offering(['2099-03-05', 'a'], ['2099-03-06', 'b']), [2, -1]],
  ['the day gone', offering(['2099-03-05', 'a']), [-1, -1]],
  ['no days yet', new Delivery(), [-1, -1]],
])('a tapped slot is found again in a new list with %s', (_, renewed, [dateIndex, timeIndex]) => {
  const { days } = offering(['2099-03-05', 'a'], ['2099-03-06', 'b', 'c']);
  const tapped = pickedSlot(days, { dateIndex: 2, timeIndex: 1 });
  expect(pickInForce(renewed, tapped)).toEqual({ dateIndex, timeIndex });
});

test.each([
  ['2099-03-04T22:00', ['4 Mar 2099', '5 Mar 2099', '6 Mar 2099'], 1],
  ['2099-03-05T00:30', ['5 Mar 2099', '6 Mar 2099'], 0],
])('on a phone that says %s the first day on offer stands once and can be picked', (now, written, first) => {
  jest.useFakeTimers({ now: new Date(now) });
  const { days } = offering(['2099-03-05', 'a'], ['2099-03-06', 'b']);
  expect(days.map(({ formattedDate }) => formattedDate)).toEqual(written);
  expect(days.filter(({ isToday }) => isToday)).toHaveLength(first);
  expect(pickedSlot(days, { dateIndex: first, timeIndex: 0 }).window?.id).toBe('a');
  expect(pickedSlot(days, { dateIndex: first - 1, timeIndex: 0 })).toEqual({});
  jest.useRealTimers();
});
