import type { ReactNode } from 'react';
import { View } from 'react-native';

/** A sample in its own width, at the start of the line. */
export const AtStart = ({ children }: { children: ReactNode }) => (
  <View style={{ alignItems: 'flex-start' }}>{children}</View>
);
