import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';

const { testProps } = AutomationUtils;

export const RuledHeading = ({ title, testId }: { title: string; testId: string }) => (
  <View style={styles.row}>
    <View style={styles.rule} testID="viwHorizontalLine" />
    <Text
      type="regular"
      textType="bold"
      accessibilityRole="header"
      style={styles.title}
      {...testProps(testId)}
    >
      {title}
    </Text>
    <View style={styles.rule} testID="viwHorizontalLine" />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  rule: { flex: 1, height: 1, backgroundColor: theme.colors.lightGray },
  title: { flexShrink: 1, textAlign: 'center' },
});
