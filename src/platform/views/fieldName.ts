import type { AccessibilityProps } from 'react-native';

/** Tells a screen reader what a text field is for. */
export const fieldName = (name?: string): AccessibilityProps => ({ accessibilityLabel: name });
