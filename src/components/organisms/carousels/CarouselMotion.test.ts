import { platformOS } from '#/platform/device/platformOS';
import { CarouselMotion, type MotionOptions } from './CarouselMotion';

jest.mock('#/platform/device/platformOS', () => ({ platformOS: jest.fn(() => 'android') }));
jest.useFakeTimers();

const width = 400;

/** A row that moves at once where it is told to, but never beyond its end. */
function carousel(given: Partial<MotionOptions>) {
  const options: MotionOptions = {
    childWidth: width,
    delayTime: 3000,
    autoScroll: true,
    loop: false,
    itemCount: 3,
    onSnapToItem: jest.fn(),
    ...given,
  };
  const visited: number[] = [];
  const dots: number[] = [];
  const move = (offset: number) => {
    motion.scrolled(offset);
    motion.rested(offset);
  };
  const motion = new CarouselMotion({
    options: () => options,
    scrollTo: (offset, isAnimated) => {
      const end = (CarouselMotion.pageCount(options) - 1) * width;
      if (offset > end) return;
      visited.push(offset / width);
      if (isAnimated) motion.scrolled(offset - width / 2);
      move(offset);
    },
    showDot: (index) => dots.push(index),
  });
  motion.arm();
  return { motion, options, visited, dots, move };
}

beforeEach(() => jest.mocked(platformOS).mockReturnValue('android'));
afterEach(() => jest.clearAllTimers());

test('an endless strip shows one item after the other, the first again after the last', () => {
  const { visited, options } = carousel({ loop: true });
  jest.advanceTimersByTime(3000 * 5 + 100);
  // Page 3 is the copy of the first item; the jump to page 0 goes unseen.
  expect(visited).toEqual([1, 2, 3, 0, 1, 2]);
  expect(jest.mocked(options.onSnapToItem)?.mock.calls.flat()).toEqual([1, 2, 1, 2]);
});

test.each(['android', 'ios'] as const)(
  '%s: a carousel without a loop stops at its end and tells each page once',
  (os) => {
    jest.mocked(platformOS).mockReturnValue(os);
    const { motion, visited, dots, options } = carousel({});
    jest.advanceTimersByTime(30_000);
    expect(visited).toEqual([1, 2]);
    expect(motion.page).toBe(2);
    expect(dots.at(-1)).toBe(2);
    expect(jest.mocked(options.onSnapToItem)?.mock.calls.flat()).toEqual([1, 2]);
  },
);

test.each([
  ['android', 6100, 2],
  ['ios', 6100, 2],
  ['ios', 9900, 0],
] as const)('%s: an endless strip that is redrawn after %d ms goes on from page %d', (os, time, page) => {
  jest.mocked(platformOS).mockReturnValue(os);
  const { motion } = carousel({ loop: true });
  jest.advanceTimersByTime(time);
  expect(motion.page).toBe(page);
});

test('a finger holds the carousel, and it waits anew after the last movement', () => {
  const { motion, visited, move } = carousel({});
  jest.advanceTimersByTime(2900);
  motion.dragStarted();
  jest.advanceTimersByTime(5000);
  expect(visited).toEqual([]);
  motion.scrolled(300);
  move(width);
  jest.advanceTimersByTime(2900);
  expect(visited).toEqual([]);
  jest.advanceTimersByTime(100);
  expect(visited).toEqual([2]);
});

test('a drag onto the copy is followed by the first item', () => {
  const { motion, visited, move } = carousel({ loop: true });
  motion.dragStarted();
  motion.scrolled(1000);
  move(3 * width);
  jest.advanceTimersByTime(799);
  expect(visited).toEqual([]);
  jest.advanceTimersByTime(1);
  expect(visited).toEqual([0]);
});

test('without automatic movement only a finger moves it', () => {
  const { motion, options, visited, dots, move } = carousel({ autoScroll: false, loop: true });
  expect(CarouselMotion.pageCount(options)).toBe(3);
  motion.advance();
  motion.refresh();
  move(2 * width);
  jest.advanceTimersByTime(30_000);
  expect(visited).toEqual([]);
  expect(dots).toEqual([0]);
});

test.each([0, 1])('after automatic movement was switched on, it goes on from page %d', (page) => {
  const { motion, visited, move, options } = carousel({ autoScroll: false });
  move(page * width);
  Object.assign(options, { autoScroll: true });
  motion.refresh();
  jest.advanceTimersByTime(3000);
  expect(visited).toEqual([page + 1]);
  motion.stop();
  jest.advanceTimersByTime(30_000);
  expect(visited).toEqual([page + 1]);
});
