import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useFieldInSight } from '#/components/forms/useFieldInSight';
import { theme } from '#/theme/theme';

/** Blocks one under another, within the screen's margins. It scrolls the field that is typed in into sight. */
export const Column = ({ children }: { children?: ReactNode }) => (
  <ScrollView
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={styles.content}
    {...useFieldInSight()}
  >
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: theme.layout.screenPadding, paddingVertical: 16 },
});
