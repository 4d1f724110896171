import { AccessibilityInfo } from 'react-native';

/** Has a screen reader say it. Anything less urgent is cut short when a spinner goes and the focus moves. */
export const announce = (...texts: readonly (string | undefined)[]): void =>
  AccessibilityInfo.announceForAccessibilityWithOptions(texts.filter(Boolean).join('\n'), {
    priority: 'high',
  });
