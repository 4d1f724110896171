import { ConsignmentStatusDisplayState, ConsignmentUtils } from './ConsignmentUtils';

const { done, next, later } = ConsignmentStatusDisplayState;

test.each([
  ['Shipped', false, [done, done, done, next]],
  ['Shipped', true, [next, later, later, later]],
  ['Collected', true, [done, done, done, done]],
  ['Cancelled', false, [next, later, later, later]],
  ['shipped', false, [done, next, later, later]],
])('"%s" (collected in a store: %s) fills the bar as %j', (text, isClickCollect, states) => {
  const steps = ConsignmentUtils.totalStatusesForOrderType(isClickCollect);
  const progress = ConsignmentUtils.consignmentProgressStatus(text);
  expect(steps.map((_, place) => ConsignmentUtils.displayState(place, progress, steps))).toEqual(states);
});
