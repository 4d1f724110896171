import { SameDayDeliveryModel } from './SameDayDeliveryModel';

test.each([
  ['2', '5', '2', '4'],
  ['2', '0', '1', '59'],
  ['0', '0', '0', '0'],
  ['', '', '', ''],
])('a minute after %s:%s', (cutoffHours, cutoffMinutes, hours, minutes) => {
  const delivery = new SameDayDeliveryModel({
    cutoffHours,
    cutoffMinutes,
    message: 'Order now <BR /> get it today',
  });
  delivery.updateCutOffTime();
  expect([delivery.cutoffHours, delivery.cutoffMinutes]).toEqual([hours, minutes]);
  expect(delivery.displayMessage).toBe('Order now\nget it today');
});
