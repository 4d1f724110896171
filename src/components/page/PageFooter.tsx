/*
 * Lays its children 8 apart in a padded white strip with a line on top; placed beside a scrolling
 * view, not inside it, it stays put.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '#/theme/theme';

/** The way on, always in sight under what scrolls. */
export const PageFooter = ({ children }: { children?: ReactNode }) => (
  <View style={styles.footer}>{children}</View>
);

const styles = StyleSheet.create({
  footer: {
    gap: 8,
    paddingHorizontal: theme.layout.screenPadding,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderColor: theme.colors.lightGray,
    backgroundColor: theme.colors.white,
  },
});
