import { afterScroll, type TopState } from './afterScroll';

test.each([
  [[150], 20, 'all'],
  [[150, 400], 20, 'nothing'],
  [[400, 390], 20, 'header'],
  [[400, 390, 550], 20, 'header'],
  [[400, 390, 650], 20, 'nothing'],
  [[2000, 1500], 20, 'nothing'],
  [[2000, 1500, 1490], 20, 'header'],
  [[2000, 0], 20, 'all'],
  [[400], 6, 'all'],
])('scrolling by way of %j over %i products shows %s', (offsets, count, shown) => {
  const start: TopState = { shown: 'all', reference: 88 };
  expect(offsets.reduce((state, offset) => afterScroll(state, offset, count), start).shown).toBe(shown);
});
