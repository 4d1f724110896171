import { StyleSheet, View } from 'react-native';
import { theme } from '#/theme/theme';
import { Text } from '../atoms/Text';

export const TitledRule = ({ title }: { title: string }) => (
  <View style={styles.row}>
    <View style={styles.rule} />
    <Text isMuted style={styles.title}>
      {title}
    </Text>
    <View style={styles.rule} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  rule: { flex: 1, height: 1, backgroundColor: theme.colors.lightGray },
  title: { flexShrink: 1 },
});
