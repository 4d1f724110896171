import type { GestureResponderEvent, TextInputProps } from 'react-native';

export const fieldTouch = {
  /** A mouse touches nothing, but both end in a click, which is the field's alone. */
  whenStarted: (handler: TextInputProps['onTouchStart']): object => ({
    onClick: (event: GestureResponderEvent) => {
      event.stopPropagation();
      handler?.(event);
    },
  }),
  /** The browser takes the focus away before the press has ended, and with it whatever shows only then. */
  keepsFocus: { onMouseDown: (event: Event) => event.preventDefault() },
};
