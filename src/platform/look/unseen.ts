import type { ViewStyle } from 'react-native';

/** Hides a view that keeps its size and scroll position. iPhones take apart what has `display: none`. */
export const unseen: ViewStyle = { opacity: 0, pointerEvents: 'none' };
