import type { AccessibilityProps } from 'react-native';

/** Android tells a field's text or placeholder in place of its label. A hint follows, unless it says the same. */
export const fieldName = (name?: string): AccessibilityProps => ({
  accessibilityLabel: name,
  accessibilityHint: name,
});
