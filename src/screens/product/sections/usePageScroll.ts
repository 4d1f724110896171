import { useEffect, useMemo, useRef } from 'react';
import type { ScrollView, ScrollViewProps, View } from 'react-native';
import { formScrollers } from '#/components/forms/formScrollers';

/** The way from the stars under the title to the reviews, and to what a press has found missing. */
export function usePageScroll() {
  const page = useRef<ScrollView>(null);
  const reviews = useRef<View>(null);
  const offset = useRef(0);
  useEffect(() => formScrollers.add({ ref: page, offset }), []);
  return useMemo(
    () => ({
      page,
      reviews,
      onScroll: (({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.y;
      }) satisfies ScrollViewProps['onScroll'],
      /** Measured when pressed: the sections above come and go. */
      toReviews: () => reviews.current?.measure((_x, y) => page.current?.scrollTo({ x: 0, y })),
    }),
    [],
  );
}
