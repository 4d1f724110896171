import type { ViewProps } from 'react-native';

interface ReaderButton extends ViewProps {
  onClick(): void;
}

/** Makes a view a button for screen readers and keyboards: on phones, a finger's tap on it does nothing. */
export const readerButton = (name: string, press: () => void): ReaderButton => ({
  accessible: true,
  focusable: true,
  accessibilityRole: 'button',
  accessibilityLabel: name,
  onAccessibilityTap: press,
  // Android sends it for readers and keys alone.
  onClick: press,
});
