import { StyleSheet, View } from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Text } from '../../atoms/Text';

interface Props {
  /** Added to the end of the test identifiers. */
  of: 'Size' | 'Color';
  label: string;
  value?: string;
}

/** What is to be chosen, and what was. */
export const ChoiceLine = ({ of, label, value }: Props) => (
  <View style={styles.line}>
    <Text type="small" isMuted {...AutomationUtils.testProps(`txt${of}`)}>
      {label.trim()}
    </Text>
    {!!value && (
      <Text type="small" textType="medium" {...AutomationUtils.testProps(`txtSelected${of}`)}>
        {value}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', columnGap: 8 },
});
