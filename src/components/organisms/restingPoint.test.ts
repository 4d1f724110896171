/*
 * Checks the choice among three snap points. In the tie, 300 - 100 + 0 = 200 lies equally far from
 * 100 and 300, and 100 wins.
 */
import { restingPoint } from './restingPoint';

test.each([
  ['carried on by the speed', 600, -250, -2000, 300],
  ['a fast throw opens it', 600, -250, -6000, 100],
  ['a tie goes to the more open point', 300, -100, 0, 100],
  ['above the first point', 100, -500, -2000, 100],
  ['below the last point', 600, 400, 1000, 600],
  ['a small pull springs back', 300, 60, 0, 300],
])('%s', (_, lastSnap, distance, velocity, expected) => {
  expect(restingPoint([100, 300, 600], lastSnap, distance, velocity)).toBe(expected);
});
