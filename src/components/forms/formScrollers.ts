import type { RefObject } from 'react';
import type { ScrollView, View } from 'react-native';

interface Scroller {
  readonly ref: RefObject<ScrollView | null>;
  readonly offset: RefObject<number>;
}

/** Both phones' views and the browser's know this; the types of a scroller do not. */
type Branch = Pick<View, 'measureInWindow'> & { contains?(view: View): boolean };

/** Above a field: its label. */
const roomAbove = 32;

const scrollers = new Set<Scroller>();

/** The scrollers that hold forms, on all screens that are open. */
export const formScrollers = {
  add(scroller: Scroller): () => void {
    scrollers.add(scroller);
    return () => void scrollers.delete(scroller);
  },

  /** Scrolls no further than it takes to show all of the view. */
  bringIntoSight(view: View | null, room = roomAbove): void {
    for (const { ref, offset } of scrollers) {
      const branch = ref.current as unknown as Branch | null;
      if (!view || !branch?.contains?.(view)) continue;
      branch.measureInWindow((_left, top, _width, height) =>
        view.measureInWindow((_x, y, _w, viewHeight) => {
          const above = y - room - top;
          const below = y + viewHeight - top - height;
          if (above < 0 || below > 0)
            ref.current?.scrollTo({ y: Math.max(0, offset.current + (above < 0 ? above : below)) });
        }),
      );
    }
  },
};
