import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { ScrollView, View } from 'react-native';
import { GestureRoot } from './GestureRoot';
import { SnapScroller } from './SnapScroller';
import type { SnapScrollerHandle } from './SnapScrollerProps';

jest.mock('../look/direction', () => ({ layoutDirection: () => 'rtl' }));

test('on a phone in Arabic offsets count from the right edge', () => {
  const ref = createRef<SnapScrollerHandle>();
  const onScroll = jest.fn();
  const scrollTo = jest.spyOn(ScrollView.prototype as unknown as { scrollTo(to: object): void }, 'scrollTo');
  render(
    <SnapScroller ref={ref} interval={400} initialOffset={400} onScroll={onScroll}>
      <View />
    </SnapScroller>,
  );
  const view = screen.UNSAFE_getByType(ScrollView);
  fireEvent(view, 'layout', { nativeEvent: { layout: { width: 400 } } });
  fireEvent(view, 'contentSizeChange', 1200, 100);
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 400, animated: false });

  fireEvent.scroll(view, {
    nativeEvent: {
      contentOffset: { x: 800 },
      contentSize: { width: 1200 },
      layoutMeasurement: { width: 400 },
    },
  });
  expect(onScroll).toHaveBeenCalledWith(0);
  ref.current?.scrollTo(800, true);
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 0, animated: true });
});

test('on a phone in Arabic a row is put at its first page once it is laid out', () => {
  const scrollToEnd = jest.spyOn(
    ScrollView.prototype as unknown as { scrollToEnd(how: object): void },
    'scrollToEnd',
  );
  render(
    <SnapScroller interval={400}>
      <View />
    </SnapScroller>,
  );
  const view = screen.UNSAFE_getByType(ScrollView);
  fireEvent(view, 'layout', { nativeEvent: { layout: { width: 400 } } });
  expect(scrollToEnd).not.toHaveBeenCalled();
  fireEvent(view, 'contentSizeChange', 1200, 100);
  fireEvent(view, 'contentSizeChange', 1600, 100);
  expect(scrollToEnd.mock.calls).toEqual([[{ animated: false }]]);
});

test.each([
  ['right at a page it has come to rest', 400, [400]],
  ['elsewhere it moves on', 150, []],
])('a finger that lets the row go: %s', (_, x, rests) => {
  const onRest = jest.fn();
  render(
    <SnapScroller interval={400} onRest={onRest}>
      <View />
    </SnapScroller>,
  );
  fireEvent(screen.UNSAFE_getByType(ScrollView), 'scrollEndDrag', {
    nativeEvent: { contentOffset: { x }, contentSize: { width: 1200 }, layoutMeasurement: { width: 400 } },
  });
  expect(onRest.mock.calls.flat()).toEqual(rests);
});

test('a press elsewhere outlives a row that moves by itself, but none that a finger scrolls', () => {
  const ref = createRef<SnapScrollerHandle>();
  render(
    <GestureRoot>
      <SnapScroller ref={ref} interval={400}>
        <View />
      </SnapScroller>
      <ScrollView />
    </GestureRoot>,
  );
  const [row, page] = screen.UNSAFE_getAllByType(ScrollView);
  /** With each movement React Native asks from the outermost view inwards whether one takes the press over. */
  const mayEnd = (moved = row) => {
    const stopPropagation = jest.fn();
    fireEvent(row, 'scrollShouldSetResponderCapture', { target: moved?.instance, stopPropagation });
    return stopPropagation.mock.calls.length === 0;
  };
  expect(mayEnd()).toBe(true);
  ref.current?.scrollTo(400, true);
  expect([mayEnd(), mayEnd(page)]).toEqual([false, true]);
  fireEvent(row, 'scrollBeginDrag');
  expect(mayEnd()).toBe(true);
  ref.current?.scrollTo(0, false);
  expect(mayEnd()).toBe(false);
});
