import { StyleSheet } from 'react-native';
import { theme } from '#/theme/theme';

const { colors, layout } = theme;

/** What the screens of orders and reviews share. */
export const orderLook = StyleSheet.create({
  block: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  fill: { flex: 1 },
  grey: { color: colors.mediumGray },
  card: {
    marginHorizontal: layout.screenPadding,
    borderWidth: 1,
    borderRadius: 2,
    borderColor: colors.lightGray,
    backgroundColor: colors.white,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.04)',
  },
});
