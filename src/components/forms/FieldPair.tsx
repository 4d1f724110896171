import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Two fields of one width side by side. */
export const FieldPair = ({ children: [first, second] }: { children: readonly [ReactNode, ReactNode] }) => (
  <View style={styles.row}>
    <View style={styles.half}>{first}</View>
    <View style={styles.half}>{second}</View>
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 10 }, half: { flex: 1 } });
