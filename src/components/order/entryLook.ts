import { StyleSheet } from 'react-native';

/** What the rows of products and of gift cards share. */
export const entryLook = StyleSheet.create({
  entry: { gap: 12, paddingVertical: 16 },
  row: { flexDirection: 'row', gap: 12 },
  words: { flex: 1 },
  ends: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
});
