import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Keeps a control clear of the section above it. */
export const Spaced = ({ children }: { children: ReactNode }) => (
  <View style={styles.spaced}>{children}</View>
);

const styles = StyleSheet.create({ spaced: { marginTop: 16 } });
