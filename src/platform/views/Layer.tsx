import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { unseen } from '../look/unseen';

interface Props {
  readonly isCovered: boolean;
  readonly children: ReactNode;
}

/** One of several screens in the same place. Covered, it stays laid out: its lists neither jump nor reach their end. */
export const Layer = ({ isCovered, children }: Props) => (
  <View collapsable={false} aria-hidden={isCovered} style={[styles.layer, isCovered && styles.covered]}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, bottom: 0, start: 0, end: 0, overflow: 'hidden' },
  covered: unseen,
});
