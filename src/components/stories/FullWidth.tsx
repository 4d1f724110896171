import type { ReactNode } from 'react';
import { View } from 'react-native';

/** For components that reach from edge to edge: it takes back the margins of the story's frame. */
export const FullWidth = ({ children }: { children: ReactNode }) => (
  <View style={{ marginHorizontal: -20 }}>{children}</View>
);
