/*
 * Lays slides in a row that snaps by `itemWidth` and keeps track of the one at rest. Places in the
 * row and indexes in `data` differ by `before` when the row is endless, and every scroll and every
 * report converts between them. Scrolling, whether by finger, timer or handle, does not change the
 * current slide; only `rested` does, and it then tells the owner. The owner answers with
 * `activeIndex`, which decides the look of the slides but moves nothing.
 */
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SnapScroller } from '#/platform/views/SnapScroller';
import type { SnapScrollerHandle } from '#/platform/views/SnapScrollerProps';

export interface SnapCarouselHandle {
  /**
   * The slide that last came to rest, not the one a scroll is heading for.
   */
  readonly currentIndex: number;
  snapToItem(index: number): void;
}

export interface SnapCarouselProps<Item> {
  data: readonly Item[];
  renderItem: (slide: { item: Item; index: number }) => ReactNode;
  sliderWidth: number;
  itemWidth: number;
  slideStyle?: StyleProp<ViewStyle>;
  inactiveSlideOpacity?: number;
  inactiveSlideScale?: number;
  /** Where the current slide stands in the carousel. */
  activeSlideAlignment?: 'start' | 'center' | 'end';
  firstItem?: number;
  loop?: boolean;
}

interface Props<Item> extends SnapCarouselProps<Item> {
  ref?: Ref<SnapCarouselHandle>;
  isPlaying: boolean;
  activeIndex: number;
  isScrollEnabled: boolean;
  /** Called when another slide has come to rest in the middle. */
  onSnap: (index: number) => void;
  onDragEnd: (offset: number) => void;
  testProps?: object;
}

const playInterval = 3000;

/** Slides side by side, one of them current. */
export function SnapCarousel<Item>(props: Props<Item>) {
  const { data, sliderWidth, itemWidth, activeSlideAlignment = 'center', firstItem = 0 } = props;
  const scroller = useRef<SnapScrollerHandle>(null);
  // It outlives the new scroller that a change of `itemWidth` brings, and gives that one its
  // starting offset.
  const current = useRef(firstItem);
  // An endless row has a copy of the last slide before the first one, and the other way round.
  const isEndless = !!props.loop && data.length > 1;
  const before = isEndless ? 1 : 0;
  // For a, b, c the endless row is c, a, b, c, a, so index 0 stands at place 1.
  const slides = isEndless ? [data.at(-1) as Item, ...data, data[0] as Item] : data;

  const snapToPlace = (place: number, isAnimated = true) =>
    scroller.current?.scrollTo(place * itemWidth, isAnimated);
  useImperativeHandle(props.ref, () => ({
    // A getter, so that the owner reads the value of the moment and not that of the last draw.
    get currentIndex() {
      return current.current;
    },
    snapToItem: (index) => snapToPlace(index + before),
  }));

  const rested = (offset: number) => {
    const place = Math.round(offset / itemWidth);
    // With three endless slides, place 4 gives (4 - 1 + 3) % 3 = 0 and place 0 gives 2. Adding the
    // length keeps the remainder from being negative.
    const index = (place - before + data.length) % data.length;
    // At rest on a copy, it jumps without motion to the real slide, from 4 to 1 or from 0 to 3, so
    // there is always a neighbour to go on to.
    if (index + before !== place) snapToPlace(index + before, false);
    // A slide that springs back to its place is not reported.
    if (index === current.current) return;
    current.current = index;
    props.onSnap(index);
  };

  const playNext = useRef(() => {});
  // After the last slide an endless row moves on to the copy of the first, and `rested` does the
  // jump. A plain row scrolls back to place 0.
  playNext.current = () => {
    const next = current.current + 1;
    snapToPlace(next < data.length || isEndless ? next + before : 0);
  };
  const playTimer = useRef<ReturnType<typeof setInterval>>(undefined);
  const pause = () => clearInterval(playTimer.current);
  const play = () => {
    // Clearing first keeps a single interval running, however often `play` is called.
    pause();
    if (props.isPlaying) playTimer.current = setInterval(() => playNext.current(), playInterval);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new draw does not start the wait anew
  useEffect(() => {
    play();
    return pause;
  }, [props.isPlaying]);

  const free = sliderWidth - itemWidth;
  // A slider of 400 with slides of 320 leaves 80 free: 40 before a centred slide, none before one
  // at the start, all 80 before one at the end.
  const edge = { start: 0, center: free / 2, end: free }[activeSlideAlignment];
  return (
    <SnapScroller
      // In a window of another width the slides stand elsewhere.
      key={itemWidth}
      ref={scroller}
      interval={itemWidth}
      edges={[edge, free - edge]}
      initialOffset={(current.current + before) * itemWidth}
      isScrollEnabled={props.isScrollEnabled}
      style={{ width: sliderWidth }}
      onDragStart={pause}
      onDragEnd={(offset) => {
        // A drag stopped the timer, so a full interval passes again before the next move.
        play();
        props.onDragEnd(offset);
      }}
      onRest={rested}
      testProps={props.testProps}
    >
      {slides.map((item, place) => {
        // A copy gets the index of its original and so the same look, which keeps the jump between
        // them from showing.
        const index = (place - before + data.length) % data.length;
        const inactive: ViewStyle = {
          opacity: props.inactiveSlideOpacity,
          transform: [{ scale: props.inactiveSlideScale ?? 1 }],
        };
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a slide is its place
          <View key={place} style={[props.slideStyle, index !== props.activeIndex && inactive]}>
            {props.renderItem({ item, index })}
          </View>
        );
      })}
    </SnapScroller>
  );
}
