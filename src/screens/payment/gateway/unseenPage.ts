import type { ViewStyle } from 'react-native';

/** For a page that works out of sight. Without a size, a web view may not load at all, and can end an Android app. */
export const unseenPage: ViewStyle = {
  position: 'absolute',
  width: 1,
  height: 1,
  opacity: 0,
  overflow: 'hidden',
};
