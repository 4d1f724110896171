import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/atoms/Icon';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { SectionHeading } from './SectionHeading';

interface Props {
  isOpen: boolean;
  testId: string;
  children: string;
}

/** The heading of a section that folds. The tap is the section's. */
export const FoldingHeading = ({ isOpen, ...heading }: Props) => (
  <View style={styles.row}>
    <SectionHeading {...heading} />
    <Icon
      name={isOpen ? 'chevron-up' : 'chevron-down'}
      size={16}
      style={styles.caret}
      {...AutomationUtils.testProps('icoCaret')}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  caret: { marginTop: 8 },
});
