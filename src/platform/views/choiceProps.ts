import type { AccessibilityProps } from 'react-native';

/** Tells a screen reader what kind of choice an element is, and whether it is chosen. */
export const choiceProps = (
  kind: 'checkbox' | 'radio' | 'tab',
  isChosen: boolean,
): Omit<AccessibilityProps, 'role'> => ({
  accessibilityRole: kind,
  // Browsers do not know `accessibilityState`.
  [kind === 'tab' ? 'aria-selected' : 'aria-checked']: isChosen,
});
