import { Platform } from 'react-native';
import { layoutDirection } from './direction';

/**
 * For `pressRetentionOffset`, wherever a press area may lie in a row that scrolls sideways. An iPhone in Arabic looks
 * for it at a wrong place, so a press would end as soon as the finger moves. Scrolling still ends it.
 */
export const rowPress =
  Platform.OS === 'ios' && layoutDirection() === 'rtl' ? { left: 1e5, right: 1e5 } : undefined;
