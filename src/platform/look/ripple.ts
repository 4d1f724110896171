import { Platform } from 'react-native';

/** Android's own answer to a press; everywhere else pressed things are dimmed instead. */
export const ripple = Platform.OS === 'android' ? { foreground: true } : undefined;
