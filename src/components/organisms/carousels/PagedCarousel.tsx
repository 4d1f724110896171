/*
 * Adds to the bare carousel what a screen needs: dots, steps from outside, a return to the start,
 * and a pause while another screen is in front. The scroller reports a slide at rest to `snapped`,
 * which tells the owner and moves the dot; a step goes the other way through `goTo`, which moves
 * the dot at once and scrolls after it. The memo compares props deeply but functions by identity,
 * so an inline `renderItem` draws it anew, while a `data` array changed in place goes unnoticed.
 */
import isEqual from 'fast-deep-equal/react';
import { memo, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { PageDots } from '../../atoms/PageDots';
import { SnapCarousel, type SnapCarouselHandle, type SnapCarouselProps } from './SnapCarousel';

const { width } = theme.viewport;

export interface PagedCarouselHandle {
  nextItem(): void;
  previousItem(): void;
}

interface Props<Item> extends Omit<SnapCarouselProps<Item>, 'sliderWidth' | 'itemWidth'> {
  sliderWidth?: number;
  itemWidth?: number;
  /** Moves on by itself while its screen is in front. */
  autoplay?: boolean;
  isScrollEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  showPagination?: boolean;
  dotSize?: number;
  dotStyle?: StyleProp<ViewStyle>;
  dotContainerStyle?: StyleProp<ViewStyle>;
  inactiveDotOpacity?: number;
  inactiveDotScale?: number;
  paginationContainerStyle?: StyleProp<ViewStyle>;
  /** The dot that is current at first. */
  carouselSlideIndex?: number;
  /**
   * Called only when another slide has come to rest. `setCarouselSlideIndex` is also called at the
   * start of a step, so it can hear the same index twice.
   */
  onSnapToItem?: (index: number) => void;
  setCarouselSlideIndex?: (index: number) => void;
  /** After the last slide comes the first one again. */
  snapToStart?: boolean;
  /**
   * Called once, after the first draw. A later function in its place is not called.
   */
  onRef?: (carousel: PagedCarouselHandle) => void;
}

const returnDelay = 3000;

function Carousel<Item>({
  sliderWidth = width,
  itemWidth = width,
  slideStyle = styles.slide,
  inactiveSlideOpacity = 1,
  inactiveSlideScale = 1,
  autoplay = false,
  isScrollEnabled = true,
  dotSize = 10,
  inactiveDotOpacity = 0.4,
  inactiveDotScale = 0.6,
  carouselSlideIndex = 0,
  snapToStart = false,
  ...props
}: Props<Item>) {
  const { data, onSnapToItem, setCarouselSlideIndex } = props;
  const navigation = useAppNavigation();
  // The prop gives only the first value; later changes to it are not followed. `firstItem` sets
  // the scroll position separately, so a start on another slide needs both.
  const [activeSlide, setActiveSlide] = useState(carouselSlideIndex);
  // The function itself is passed, so React calls it for the first draw only. A screen already in
  // front may send no focus event any more.
  const [isInFront, setInFront] = useState(navigation.isFocused);
  const view = useRef<SnapCarouselHandle>(null);
  const returnTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Lies below any offset from 0 up, so a first drag that ends on the last slide already counts as
  // going further.
  const lastDragEnd = useRef(-1);

  const snapped = (index: number) => {
    // Any newly reached slide ends the wait for the return, or the carousel would jump away from a
    // slide the user has just chosen.
    clearTimeout(returnTimer.current);
    onSnapToItem?.(index);
    setCarouselSlideIndex?.(index);
    if (index === data.length - 1 && snapToStart) {
      returnTimer.current = setTimeout(() => view.current?.snapToItem(0), returnDelay);
    }
    setActiveSlide(index);
  };
  // A drag that ends further right than the one before it, with the last slide already current,
  // leads to the first slide at once. With slides of 400 and three of them, ends at 640 and then
  // 800 do this if slide 2 came to rest in between.
  const dragEnded = (offset: number) => {
    const isOnLast = view.current?.currentIndex === data.length - 1;
    if (snapToStart && isOnLast && offset > lastDragEnd.current) view.current?.snapToItem(0);
    lastDragEnd.current = offset;
  };
  const goTo = (index: number) => {
    // Steps beyond either end are dropped, not wrapped, and tell the owner nothing.
    if (index < 0 || index >= data.length) return;
    setCarouselSlideIndex?.(index);
    view.current?.snapToItem(index);
    setActiveSlide(index);
  };

  // The handle is handed over once, but `activeSlide` changes. Going through this ref, renewed at
  // each draw, lets the old handle count from the present slide instead of the first.
  const step = useRef((_by: number) => {});
  step.current = (by) => goTo(activeSlide + by);
  // biome-ignore lint/correctness/useExhaustiveDependencies: handed over once, when the carousel is there
  useEffect(() => {
    props.onRef?.({ nextItem: () => step.current(1), previousItem: () => step.current(-1) });
    // Without this a pending return would still fire after the carousel has gone.
    return () => clearTimeout(returnTimer.current);
  }, []);
  useEffect(() => {
    const endings = [navigation.onFocus(() => setInFront(true)), navigation.onBlur(() => setInFront(false))];
    return () => {
      for (const end of endings) end();
    };
  }, [navigation]);

  return (
    <View style={props.style}>
      <SnapCarousel
        ref={view}
        data={data}
        renderItem={props.renderItem}
        sliderWidth={sliderWidth}
        itemWidth={itemWidth}
        slideStyle={slideStyle}
        inactiveSlideOpacity={inactiveSlideOpacity}
        inactiveSlideScale={inactiveSlideScale}
        activeSlideAlignment={props.activeSlideAlignment}
        firstItem={props.firstItem}
        loop={props.loop}
        isPlaying={autoplay && isInFront}
        activeIndex={activeSlide}
        isScrollEnabled={isScrollEnabled}
        onSnap={snapped}
        onDragEnd={dragEnded}
        testProps={{ ...AutomationUtils.testProps('RNCarousel'), accessible: false }}
      />
      {props.showPagination && (
        <PageDots
          count={data.length}
          current={activeSlide}
          style={[styles.dots, props.paginationContainerStyle]}
          dotContainerStyle={[styles.dotSpace, props.dotContainerStyle]}
          dotStyle={[props.dotStyle, { width: dotSize, height: dotSize, borderRadius: dotSize / 2 }]}
          inactiveOpacity={inactiveDotOpacity}
          inactiveScale={inactiveDotScale}
        />
      )}
    </View>
  );
}

/** Slides that a screen pages through. It is drawn again only when something it shows has changed. */
export const PagedCarousel = memo(Carousel, isEqual) as typeof Carousel;

const styles = StyleSheet.create({
  slide: { width },
  dots: { paddingVertical: 0 },
  dotSpace: { marginHorizontal: 4 },
});
