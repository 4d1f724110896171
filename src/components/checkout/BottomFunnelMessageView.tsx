import { StyleSheet, View } from 'react-native';
import { theme } from '#/theme/theme';
import { Text } from '../atoms/Text';

const { colors } = theme;

/** The strip with the shop's notice for a step of checkout. */
export const BottomFunnelMessageView = ({ message }: { message: string }) =>
  message === '' ? null : (
    <View style={styles.strip}>
      <Text style={styles.text}>{message}</Text>
    </View>
  );

const styles = StyleSheet.create({
  strip: {
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: colors.orange,
    backgroundColor: colors.lightCream,
  },
  text: { color: colors.orange },
});
