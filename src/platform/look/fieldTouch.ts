import type { TextInputProps } from 'react-native';

/** Touches on a text field and beside it. */
export const fieldTouch = {
  whenStarted: (onTouchStart: TextInputProps['onTouchStart']): object => ({ onTouchStart }),
  /** For the controls that belong to a field: a press on them leaves the field focused. */
  keepsFocus: {},
};
