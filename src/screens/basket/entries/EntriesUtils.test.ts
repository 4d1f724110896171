import { EntriesUtils } from './EntriesUtils';

test.each([
  [4, 5, '1234'],
  [9, 3, '123'],
  [7, -1, '1234567'],
  [7, 0, '1234567'],
  [0, 5, ''],
])('%d to be had and %d to an order offer "%s"', (total, threshold, offered) => {
  expect(EntriesUtils.getPickerItem(total, threshold).map(({ value }) => value)).toEqual([...offered]);
});

test('of thousands in stock, the choices end 99 above what the basket holds', () => {
  expect(EntriesUtils.getPickerItem(3000, -1, 150).at(-1)?.value).toBe('249');
});
