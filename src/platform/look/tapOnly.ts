import type { GestureResponderEvent } from 'react-native';

/** A finger's way, as React Native keeps it for its own gestures. */
interface Way {
  readonly startPageX: number;
  readonly startPageY: number;
  readonly currentPageX: number;
  readonly currentPageY: number;
}
type Press = GestureResponderEvent & { readonly touchHistory?: { readonly touchBank: readonly Way[] } };

const longestWay = 20;

/**
 * For `onPress` of tiles, banners and pictures: a swipe over one is no tap, even where nothing scrolls that would end
 * the press. One by a key or a screen reader has no finger, and counts.
 */
export const tapOnly = (press: (() => void) | undefined) =>
  press &&
  ((event?: Press): void => {
    const way = event?.touchHistory?.touchBank[Number(event.nativeEvent.identifier)];
    const length = way && Math.hypot(way.currentPageX - way.startPageX, way.currentPageY - way.startPageY);
    if (!length || length <= longestWay) press();
  });
