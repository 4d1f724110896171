import type { ViewStyle } from 'react-native';

/**
 * What the browser may do with a finger on a sheet's list: nothing while the sheet can still rise; then scroll,
 * except that a pull downwards at the top of the list moves the sheet.
 */
export const sheetListTouch = (isOpen: boolean, isAtTop: boolean): ViewStyle =>
  ({ touchAction: !isOpen ? 'none' : isAtTop ? 'pan-down' : 'pan-y' }) as unknown as ViewStyle;
