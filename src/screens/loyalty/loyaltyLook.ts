import { StyleSheet } from 'react-native';
import { theme } from '#/theme/theme';

export const loyaltyLook = StyleSheet.create({
  box: { gap: 16, padding: 16, borderWidth: 1, borderRadius: 6, borderColor: theme.colors.lightgray },
  section: { gap: 16 },
  lines: { gap: 4 },
  centered: { alignItems: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
  /** Gives a spinner something to stand in the middle of. */
  waiting: { height: theme.viewport.height * 0.6 },
});
