import type { GestureResponderEvent } from 'react-native';

const longestPause = 300;
/** Two thumbs are as fast, but press two places. */
const longestWay = 100;
let last = { timestamp: Number.NEGATIVE_INFINITY, pageX: 0, pageY: 0 };

/** Whether this press is the second half of a double tap that began on any control which asks here. */
export function isSecondTap(event?: GestureResponderEvent): boolean {
  if (!event) return false;
  const { timestamp, pageX, pageY } = event.nativeEvent;
  const pause = timestamp - last.timestamp;
  const way = Math.hypot(pageX - last.pageX, pageY - last.pageY);
  last = { timestamp, pageX, pageY };
  return pause < longestPause && way < longestWay;
}
