import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useStableCallback } from '#/components/hooks/useStableCallback';
import { afterScroll, type TopShown, type TopState } from './afterScroll';

/** How much room header and strips take above the products, and which of them show while these scroll. */
export function useScrolledTop(productCount: number) {
  const [height, setHeight] = useState<number>();
  const [shown, setShown] = useState<TopShown>('all');
  const state = useRef<TopState>({ shown, reference: 0 });
  return {
    /** Unknown until they have been laid out. */
    height,
    shown,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height),
    onScroll: useStableCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const before = state.current;
      state.current = afterScroll(before, nativeEvent.contentOffset.y, productCount);
      // Hidden any sooner, they would uncover the empty room that is kept for them.
      if (height && nativeEvent.contentOffset.y < height) state.current = { shown: 'all', reference: height };
      if (state.current.shown !== before.shown) setShown(state.current.shown);
    }),
  };
}
