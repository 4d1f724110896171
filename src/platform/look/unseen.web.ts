import type { ViewStyle } from 'react-native';

export const unseen = { visibility: 'hidden' } as ViewStyle;
