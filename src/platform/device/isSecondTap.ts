import type { GestureResponderEvent } from 'react-native';

const longestPause = 300;
let last = Number.NEGATIVE_INFINITY;

/** Whether this press is the second half of a double tap that began on any control which asks here. */
export function isSecondTap(event?: GestureResponderEvent): boolean {
  if (!event) return false;
  const pause = event.nativeEvent.timestamp - last;
  last = event.nativeEvent.timestamp;
  return pause < longestPause;
}
