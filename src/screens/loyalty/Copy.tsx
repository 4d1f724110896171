import { StyleSheet, type TextProps } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { AutomationUtils } from '#/platform/views/AutomationUtils';

const looks = {
  title: { type: 'large', textType: 'bold', accessibilityRole: 'header' },
  strong: { type: 'regular', textType: 'bold' },
  body: { type: 'regular' },
  note: { type: 'small', isMuted: true },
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
    style={[isCentered && styles.centered, style]}
  />
);

const styles = StyleSheet.create({
  centered: { textAlign: 'center' },
});
