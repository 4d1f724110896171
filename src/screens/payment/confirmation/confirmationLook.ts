import { StyleSheet } from 'react-native';
import { theme } from '#/theme/theme';

/** What the sections of the page share. */
export const confirmationLook = StyleSheet.create({
  section: { gap: 12, marginHorizontal: theme.layout.screenPadding, marginTop: 20 },
  /** A section that a rule closes. */
  ruled: { paddingBottom: 20, borderBottomWidth: 1, borderColor: theme.colors.lightGray },
  centered: { textAlign: 'center' },
  row: { flexDirection: 'row', gap: 8 },
  words: { flex: 1 },
  link: { color: theme.colors.primaryColor },
});
