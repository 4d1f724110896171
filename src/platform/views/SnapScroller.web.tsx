import {
  Children,
  type CSSProperties,
  type TouchEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
} from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { layoutDirection } from '../look/direction';
import type { SnapScrollerProps } from './SnapScrollerProps';

/** In Arabic a browser counts downwards from zero. */
const sign = layoutDirection() === 'rtl' ? -1 : 1;

/** A finger never rests quite still. */
const slop = 10;

/** Safari before 26.2 does not tell when a row has come to rest. */
const isRestTold = 'onscrollend' in window;

/** In the browser the row is a plain element: its own snapping, and touches tell drags from other movements. */
export function SnapScroller(props: SnapScrollerProps) {
  const { edges = [0, 0], initialOffset = 0, isScrollEnabled = true } = props;
  const view = useRef<HTMLDivElement>(null);
  const finger = useRef<'away' | 'down' | 'dragging'>('away');
  const touched = useRef({ x: 0, y: 0 });
  const restTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** The row stood still under a finger. Where it comes to rest after that, not every browser tells. */
  const hasStopped = useRef(false);
  const offset = () => sign * (view.current?.scrollLeft ?? 0);
  const scrollTo = (to: number, isAnimated: boolean) =>
    view.current?.scrollTo({ left: sign * to, behavior: isAnimated ? 'smooth' : 'instant' });

  useImperativeHandle(props.ref, () => ({ scrollTo }));

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the first draw places the row
  useLayoutEffect(() => {
    if (initialOffset > 0) scrollTo(initialOffset, false);
  }, []);

  const awaitRest = () => {
    clearTimeout(restTimer.current);
    restTimer.current = setTimeout(() => view.current?.dispatchEvent(new Event('scrollend')), 100);
  };
  const rest = () => {
    clearTimeout(restTimer.current);
    hasStopped.current = finger.current !== 'away';
    if (!hasStopped.current) props.onRest?.(offset());
  };
  const startDrag = () => {
    if (finger.current !== 'down') return;
    finger.current = 'dragging';
    props.onDragStart?.();
  };
  const put = ({ touches }: TouchEvent) => {
    const touch = touches[0];
    finger.current = 'down';
    if (touch) touched.current = { x: touch.clientX, y: touch.clientY };
  };
  /** At its end the row does not move, and yet it is dragged. */
  const pull = ({ touches }: TouchEvent) => {
    const touch = touches[0];
    const aside = Math.abs((touch?.clientX ?? 0) - touched.current.x);
    const along = Math.abs((touch?.clientY ?? 0) - touched.current.y);
    if (aside > slop && aside > along) startDrag();
  };
  const lift = () => {
    const wasDragging = finger.current === 'dragging';
    finger.current = 'away';
    if (wasDragging) props.onDragEnd?.(offset());
    if (hasStopped.current) awaitRest();
  };

  const row: CSSProperties = {
    display: 'flex',
    overflowX: isScrollEnabled ? 'auto' : 'hidden',
    overflowY: 'hidden',
    scrollSnapType: 'x mandatory',
    scrollPaddingInlineStart: edges[0],
    scrollbarWidth: props.showsIndicator ? 'auto' : 'none',
  };
  return (
    <View style={[styles.frame, props.style]} {...props.testProps}>
      <div
        ref={view}
        style={row}
        onScroll={() => {
          startDrag();
          props.onScroll?.(offset());
          if (isRestTold) clearTimeout(restTimer.current);
          else awaitRest();
        }}
        onScrollEnd={rest}
        onTouchStart={put}
        onTouchMove={pull}
        onTouchEnd={lift}
        onTouchCancel={lift}
      >
        <View style={[styles.edge, { width: edges[0] }]} />
        {Children.map(props.children, (page) => (
          <View style={styles.page}>{page}</View>
        ))}
        <View style={[styles.edge, { width: edges[1] }]} />
      </div>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { maxWidth: '100%' },
  page: { flexShrink: 0, scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle,
  edge: { flexShrink: 0 },
});
