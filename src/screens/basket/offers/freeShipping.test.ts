/*
 * Checks which delivery banner a basket gets, with each row of the table changing some of the
 * default facts.
 */
import { freeShipping } from './freeShipping';

test.each([
  [{ subtotal: 150 }, { banner: 'progress', percent: 75, remaining: 50 }],
  [{ subtotal: 140 }, { banner: 'progress', percent: 70, remaining: 60 }],
  [{ subtotal: 150.2 }, { banner: 'progress', percent: expect.closeTo(75.1), remaining: 49.8 }],
  [{ subtotal: 100 }, { banner: 'regular' }],
  [{ subtotal: 200 }, { banner: 'reached' }],
  [{ amount: 0 }, { banner: 'reached' }],
  [{ subtotal: 0 }, undefined],
  [{ visible: false }, undefined],
  [{ threshold: 0 }, undefined],
])('with free delivery from 200, %j gives %j', (facts, banner) => {
  expect(freeShipping({ amount: 200, subtotal: 150, threshold: 70, visible: true, ...facts })).toEqual(
    banner,
  );
});
