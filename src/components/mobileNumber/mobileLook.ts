import { StyleSheet } from 'react-native';
import { theme } from '#/theme/theme';

export const mobileLook = StyleSheet.create({
  column: { gap: 16 },
  heading: { gap: 4 },
  grey: { color: theme.colors.mediumGray },
  centered: { textAlign: 'center' },
});
