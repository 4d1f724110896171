/*
 * Drives the carousel by fake scroll events and fake timers, and reads its own moves from a spy on
 * `scrollTo`. No scrolling really happens, so a move counts as arrived only when a test calls
 * `rest`. `show` draws the carousel and returns the tools for this; `visited` empties the record
 * each time it is asked.
 */
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { ScrollView, Text } from 'react-native';
import { PagedCarousel, type PagedCarouselHandle } from './PagedCarousel';

jest.useFakeTimers();
const width = 400;
const scrollTo = jest.spyOn(ScrollView.prototype as unknown as { scrollTo(to: object): void }, 'scrollTo');

/** Three slides on a screen that is in front; `emit` tells the screen's events. */
function show(props: Partial<ComponentProps<typeof PagedCarousel<string>>>) {
  // Holds one listener for each event name, so a second one for the same name would replace the
  // first.
  const listeners: Record<string, () => void> = {};
  const navigation = {
    getId: () => undefined,
    isFocused: () => true,
    addListener: (event: string, listener: () => void) => {
      listeners[event] = listener;
      return () => delete listeners[event];
    },
  } as unknown as ComponentProps<typeof NavigationContext>['value'];
  const onSnapToItem = jest.fn();
  let carousel: PagedCarouselHandle | undefined;
  render(
    <NavigationContext value={navigation}>
      <NavigationRouteContext value={{ key: 'home', name: 'HomeScreen' }}>
        <PagedCarousel
          data={['a', 'b', 'c']}
          renderItem={({ item }) => <Text>{item}</Text>}
          itemWidth={width}
          onSnapToItem={onSnapToItem}
          onRef={(handle) => {
            carousel = handle;
          }}
          {...props}
        />
      </NavigationRouteContext>
    </NavigationContext>,
  );
  const view = screen.UNSAFE_getByType(ScrollView);
  const event = (x: number) => ({
    nativeEvent: {
      contentOffset: { x },
      contentSize: { width: 3 * width },
      layoutMeasurement: { width },
    },
  });
  // Forgets scrolls made while mounting, so that `visited` begins with the test's own steps.
  scrollTo.mockClear();
  return {
    onSnapToItem,
    carousel: carousel as PagedCarouselHandle,
    emit: (name: 'focus' | 'blur') => act(() => listeners[name]()),
    rest: (slide: number) => fireEvent(view, 'momentumScrollEnd', event(slide * width)),
    drop: (x: number) => fireEvent(view, 'scrollEndDrag', event(x)),
    wait: (time: number) => act(() => jest.advanceTimersByTime(time)),
    /** Where the carousel has gone by itself since the last question. */
    visited: () => {
      // Offsets become slide numbers: x = 800 at a width of 400 is slide 2.
      const slides = scrollTo.mock.calls.map(([to]) => (to as { x: number }).x / width);
      scrollTo.mockClear();
      return slides;
    },
  };
}

test('after the last slide it goes back to the first, unless a finger is quicker', () => {
  const { rest, drop, wait, visited, onSnapToItem } = show({ snapToStart: true });
  rest(2);
  wait(2999);
  expect(visited()).toEqual([]);
  wait(1);
  expect(visited()).toEqual([0]);

  // Resting on 0 makes the next arrival at 2 a new one, which starts the wait again. Resting on 1
  // then cancels it, so ten seconds bring no move.
  rest(0);
  rest(2);
  rest(1);
  wait(10_000);
  expect(visited()).toEqual([]);
  expect(onSnapToItem.mock.calls.flat()).toEqual([2, 0, 2, 1]);

  // The first drop, at 640, comes while slide 1 is current and only leaves its offset behind. The
  // second, at 800, is further on with the last slide current, so the return happens without a
  // wait.
  drop(1.6 * width);
  rest(2);
  drop(2 * width);
  expect(visited()).toEqual([0]);
});

test('steps end at the first and the last slide', () => {
  const { carousel, visited } = show({});
  // Each step has its own `act`, because the next one counts from the slide that the last draw
  // knew.
  act(() => carousel.previousItem());
  for (let step = 0; step < 4; step++) act(() => carousel.nextItem());
  expect(visited()).toEqual([1, 2]);
});

test('it plays while its screen is in front, even if it came later than the screen', () => {
  const { emit, wait, visited } = show({ autoplay: true });
  wait(3000);
  expect(visited()).toEqual([1]);
  emit('blur');
  wait(10_000);
  expect(visited()).toEqual([]);
  // Slide 1 comes again, not 2: without a `rest` the current slide is still 0.
  emit('focus');
  wait(3000);
  expect(visited()).toEqual([1]);
});
