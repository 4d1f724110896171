import { Fragment, type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SnapScroller } from '#/platform/views/SnapScroller';
import type { SnapScrollerHandle } from '#/platform/views/SnapScrollerProps';
import { PageDots } from '../../atoms/PageDots';
import { useIsInFront } from '../../hooks/useIsInFront';
import { CarouselMotion, type MotionOptions } from './CarouselMotion';

interface CarouselOptions<Item>
  extends Partial<Omit<MotionOptions, 'childWidth' | 'itemCount' | 'isCovered'>> {
  data?: readonly Item[];
  /** Draws a page; it gives the page its size. */
  renderItem?: (item: Item, index: number) => ReactNode;
  /** From one page to the next. */
  childWidth: number;
  showHorizontalIndicator?: boolean;
  showPagination?: boolean;
  paginationContainerStyle?: StyleProp<ViewStyle>;
}

export interface AutoScrollCarouselHandle<Item> {
  /** Moves on now. */
  goToNextPage(): void;
  /** Call it after `autoScroll` was switched. */
  refreshCarouselLayout(): void;
  /** The pages: a looping carousel shows its first item once more at the end. */
  getCustomData(): readonly Item[];
}

interface Props<Item> {
  ref?: Ref<AutoScrollCarouselHandle<Item>>;
  options: CarouselOptions<Item>;
  testProps?: object;
}

/** A sideways pager that can move on by itself, and on for ever. It mirrors itself in Arabic. */
export function AutoScrollCarousel<Item>({ ref, options, testProps }: Props<Item>) {
  const { data = [], renderItem, childWidth, showPagination } = options;
  const [dotIndex, setDotIndex] = useState(0);
  const scroller = useRef<SnapScrollerHandle>(null);
  const isCovered = !useIsInFront();
  const motionOptions: MotionOptions = {
    isCovered,
    childWidth,
    delayTime: options.delayTime ?? 0,
    autoScroll: options.autoScroll ?? false,
    loop: options.loop ?? false,
    itemCount: data.length,
    onSnapToItem: options.onSnapToItem,
  };
  const latest = useRef(motionOptions);
  latest.current = motionOptions;
  const [motion] = useState(
    () =>
      new CarouselMotion({
        options: () => latest.current,
        scrollTo: (offset, isAnimated) => scroller.current?.scrollTo(offset, isAnimated),
        showDot: setDotIndex,
      }),
  );
  const hasCopy = CarouselMotion.pageCount(motionOptions) > data.length;
  const pages = hasCopy ? [...data, data[0] as Item] : data;

  useImperativeHandle(ref, () => ({
    goToNextPage: motion.advance,
    refreshCarouselLayout: motion.refresh,
    getCustomData: () => pages,
  }));
  useEffect(() => {
    if (!isCovered) motion.arm();
    return motion.stop;
  }, [motion, isCovered]);

  return (
    <View style={styles.container} {...testProps}>
      <SnapScroller
        // In a window of another width the pages stand elsewhere.
        key={childWidth}
        ref={scroller}
        interval={childWidth}
        initialOffset={motion.page * childWidth}
        showsIndicator={options.showHorizontalIndicator}
        onScroll={motion.scrolled}
        onDragStart={motion.dragStarted}
        onDragEnd={motion.arm}
        onRest={motion.rested}
      >
        {pages.map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the copy of the first item is the same item
          <Fragment key={index}>{renderItem?.(item, index)}</Fragment>
        ))}
      </SnapScroller>
      {showPagination && pages.length > 1 && (
        <PageDots
          count={pages.length}
          current={dotIndex}
          style={options.paginationContainerStyle}
          dotStyle={styles.dot}
          inactiveOpacity={0.5}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center' },
  dot: {
    width: 7,
    height: 7,
    borderRadius: 3.5,
    marginStart: 4,
    // White dots stand on white pictures, too.
    boxShadow: '0 0 2px rgba(0, 0, 0, 0.5)',
  },
});
