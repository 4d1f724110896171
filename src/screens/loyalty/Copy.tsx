import { StyleSheet, type TextProps } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';

const looks = {
  title: { type: 'large', textType: 'bold', accessibilityRole: 'header' },
  strong: { type: 'regular', textType: 'bold' },
  body: { type: 'regular' },
  note: { type: 'small' },
} as const;

interface Props extends TextProps {
  look?: keyof typeof looks;
  isCentered?: boolean;
  testId?: string;
}

/** A text of the programme's screens, in one of their four looks. */
export const Copy = ({ look = 'body', isCentered, testId, style, ...text }: Props) => (
  <Text
    {...looks[look]}
    {...text}
    {...(testId && AutomationUtils.testProps(testId))}
    style={[look === 'note' && styles.grey, isCentered && styles.centered, style]}
  />
);

const styles = StyleSheet.create({
  grey: { color: theme.colors.mediumGray },
  centered: { textAlign: 'center' },
});
