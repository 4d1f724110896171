import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface CoveredProps {
  readonly isCovered: boolean;
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
}
