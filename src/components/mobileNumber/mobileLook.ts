import { StyleSheet } from 'react-native';

export const mobileLook = StyleSheet.create({
  column: { gap: 16 },
  heading: { gap: 4 },
  centered: { textAlign: 'center' },
});
