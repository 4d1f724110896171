import type { GestureResponderEvent } from 'react-native';

// The browser counts quick taps on one spot by itself.
export const isSecondTap = (event?: GestureResponderEvent): boolean =>
  ((event?.nativeEvent as UIEvent | undefined)?.detail ?? 0) > 1;
