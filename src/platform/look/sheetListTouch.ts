import type { ViewStyle } from 'react-native';

/** Phones tell a list's own scrolling from a drag of the sheet around it: this is for browsers. */
export const sheetListTouch = (_isOpen: boolean, _isAtTop: boolean): ViewStyle | undefined => undefined;
