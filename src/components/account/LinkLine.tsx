import { StyleSheet, View } from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import type { ButtonProps } from '../atoms/Button';
import { Text } from '../atoms/Text';
import { AccountButton } from './AccountButton';

interface Props extends Pick<ButtonProps, 'title' | 'onPress' | 'testIdButton' | 'testIdTitle'> {
  text: string;
  testId: string;
  isCentered?: boolean;
}

/** A grey text and the link that follows it. */
export const LinkLine = ({ text, testId, isCentered = true, ...link }: Props) => (
  <View style={[styles.line, isCentered && styles.centered]}>
    <Text
      type="small"
      isMuted
      style={[styles.text, isCentered && styles.centeredText]}
      {...AutomationUtils.testProps(testId)}
    >
      {text}
    </Text>
    <AccountButton type="link" {...link} />
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6, flexShrink: 1 },
  centered: { justifyContent: 'center' },
  centeredText: { textAlign: 'center' },
  text: { flexShrink: 1 },
});
