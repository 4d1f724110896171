import type { AccessibilityProps } from 'react-native';

/** An iPhone's keyboard passes by what React Native calls a checkbox, a radio button or a tab: they are buttons. */
export const choiceProps = (_kind: string, isChosen: boolean): Omit<AccessibilityProps, 'role'> => ({
  accessibilityRole: 'button',
  'aria-selected': isChosen,
});
