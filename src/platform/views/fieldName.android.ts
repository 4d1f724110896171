import type { AccessibilityProps } from 'react-native';

/** Android tells a field's text in place of its label. A hint follows the text, unless a label says the same. */
export const fieldName = (name?: string): AccessibilityProps => ({ accessibilityHint: name });
