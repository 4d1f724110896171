import { useMemo, useRef } from 'react';
import type { ScrollView, View } from 'react-native';

/** The way from the stars under the title to the reviews. */
export function usePageScroll() {
  const page = useRef<ScrollView>(null);
  const reviews = useRef<View>(null);
  return useMemo(
    () => ({
      page,
      reviews,
      /** Measured when pressed: the sections above come and go. */
      toReviews: () => reviews.current?.measure((_x, y) => page.current?.scrollTo({ x: 0, y })),
    }),
    [],
  );
}
