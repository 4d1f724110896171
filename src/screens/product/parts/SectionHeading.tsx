import { StyleSheet } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { AutomationUtils } from '#/platform/views/AutomationUtils';

export const SectionHeading = ({ testId, children }: { testId?: string; children: string }) => (
  <Text
    type="large"
    textType="bold"
    accessibilityRole="header"
    style={styles.heading}
    {...(testId && AutomationUtils.testProps(testId))}
  >
    {children}
  </Text>
);

const styles = StyleSheet.create({ heading: { marginTop: 16, marginBottom: 8 } });
