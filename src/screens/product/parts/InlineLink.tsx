import { StyleSheet } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';

interface Props {
  children: string;
  testId: string;
  onPress: () => void;
}

/** A link that can stand within a running text. */
export const InlineLink = ({ children, testId, onPress }: Props) => (
  <Text
    type="small"
    accessibilityRole="link"
    style={styles.link}
    onPress={onPress}
    {...AutomationUtils.testProps(testId)}
  >
    {children}
  </Text>
);

const styles = StyleSheet.create({ link: { color: theme.colors.blue } });
