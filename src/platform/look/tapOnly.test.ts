import { tapOnly } from './tapOnly';

const way = (x: number, y: number) => ({
  touchHistory: {
    touchBank: [
      undefined,
      { startPageX: 300, startPageY: 100, currentPageX: 300 + x, currentPageY: 100 + y },
    ],
  },
});

test.each([
  ['a swipe', way(-60, 4), 0],
  ['a thumb that moves a little', way(-12, 16), 1],
  ['a key or a screen reader', {}, 1],
])('%s presses a picture %#', (_, event, times) => {
  const press = jest.fn();
  tapOnly(press)?.({ nativeEvent: { identifier: 1 }, ...event } as never);
  expect(press).toHaveBeenCalledTimes(times);
});
