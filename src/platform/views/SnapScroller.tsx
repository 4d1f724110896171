import { useImperativeHandle, useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView } from 'react-native';
import { layoutDirection } from '../look/direction';
import type { SnapScrollerProps } from './SnapScrollerProps';
import { selfMoved } from './selfMoved';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

const isMirrored = layoutDirection() === 'rtl';

export function SnapScroller(props: SnapScrollerProps) {
  const { interval, edges = [0, 0], initialOffset = 0 } = props;
  const view = useRef<ScrollView>(null);
  const width = useRef({ content: 0, visible: 0 });
  const isPlaced = useRef(false);

  // The phones count from the left in Arabic, too.
  const fromOtherEdge = (x: number) => width.current.content - width.current.visible - x;
  /** The row, for a move that no finger makes. */
  const ownMove = () => {
    if (view.current) selfMoved.add(view.current);
    return view.current;
  };
  const scrollTo = (offset: number, animated: boolean) =>
    ownMove()?.scrollTo({ x: isMirrored ? fromOtherEdge(offset) : offset, animated });
  useImperativeHandle(props.ref, () => ({ scrollTo }));

  const place = () => {
    if (isPlaced.current || !width.current.content || !width.current.visible) return;
    isPlaced.current = true;
    if (initialOffset > 0) scrollTo(initialOffset, false);
    // An iPhone uses old rows again, and in Arabic they may stand anywhere. Reading starts at what the phones call the end.
    else if (isMirrored) ownMove()?.scrollToEnd({ animated: false });
  };
  const tell = (listener?: (offset: number) => void) => (event: ScrollEvent) => {
    const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
    width.current = { content: contentSize.width, visible: layoutMeasurement.width };
    listener?.(isMirrored ? fromOtherEdge(contentOffset.x) : contentOffset.x);
  };

  const dragStarted = () => {
    if (view.current) selfMoved.delete(view.current);
    props.onDragStart?.();
  };
  const dragEnded = (offset: number) => {
    props.onDragEnd?.(offset);
    // From right there the row moves no further, and an iPhone says no more.
    const isAtPage = Math.abs(offset - Math.round(offset / interval) * interval) < 1;
    if (isAtPage) props.onRest?.(offset);
  };

  return (
    <ScrollView
      ref={view}
      horizontal
      snapToInterval={interval}
      disableIntervalMomentum
      decelerationRate="fast"
      bounces={false}
      overScrollMode="never"
      scrollEnabled={props.isScrollEnabled}
      showsHorizontalScrollIndicator={props.showsIndicator ?? false}
      scrollEventThrottle={16}
      style={props.style}
      contentContainerStyle={{ paddingStart: edges[0], paddingEnd: edges[1] }}
      onLayout={({ nativeEvent }) => {
        width.current.visible = nativeEvent.layout.width;
        place();
      }}
      onContentSizeChange={(content) => {
        width.current.content = content;
        place();
      }}
      onScroll={tell(props.onScroll)}
      onScrollBeginDrag={dragStarted}
      onScrollEndDrag={tell(dragEnded)}
      onMomentumScrollEnd={tell(props.onRest)}
      {...props.testProps}
    >
      {props.children}
    </ScrollView>
  );
}
