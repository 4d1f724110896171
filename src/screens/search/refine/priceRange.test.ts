import { type Knob, priceRange, type Range } from './priceRange';

test.each<[Range, Knob, number, Range, Range]>([
  [[20, 450], 0, 100.4, [20, 450], [100, 450]],
  [[100, 450], 0, -30, [20, 450], [20, 450]],
  [[20, 300], 0, 440, [20, 450], [299, 300]],
  [[100, 450], 1, 0, [20, 450], [100, 101]],
  [[19.9, 450], 0, 50.2, [19.9, 450], [49.9, 450]],
  [[19.9, 300.9], 1, 999, [19.9, 450], [19.9, 450]],
  [[19.9, 450], 0, 999, [19.9, 450], [448.9, 450]],
  [[9, 9.5], 0, 9.5, [9, 9.5], [9, 9.5]],
])('of %j, knob %i pulled to %d within %j gives %j', (range, knob, value, bounds, expected) => {
  expect(priceRange.moved(range, knob, value, bounds)).toEqual(expected);
});
