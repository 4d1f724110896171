import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Text } from '../../atoms/Text';

/** A drop-down under its heading. */
export const PickerField = ({ heading, children }: { heading?: string; children: ReactNode }) => (
  <View style={styles.field}>
    {!!heading && (
      <Text type="small" textType="bold" {...AutomationUtils.testProps('txtLocation')}>
        {heading}
      </Text>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({ field: { gap: 8 } });
