import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Text } from '../../atoms/Text';
import { FieldLabel } from '../../forms/FieldLabel';

/** A drop-down under its heading. */
export const PickerField = ({ heading = '', children }: { heading?: string; children: ReactNode }) => (
  <View style={styles.field}>
    {heading !== '' && (
      <Text type="small" textType="bold" {...AutomationUtils.testProps('txtLocation')}>
        {heading}
      </Text>
    )}
    <FieldLabel value={heading}>{children}</FieldLabel>
  </View>
);

const styles = StyleSheet.create({ field: { gap: 8 } });
