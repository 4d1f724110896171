import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/atoms/Icon';
import { Title } from '#/components/atoms/Title';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { loyaltyLook } from '../loyaltyLook';

export const ThankYouCard = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Icon name="tick" size={32} color={theme.colors.green} {...AutomationUtils.testProps('iTickIcon')} />
    <View style={[loyaltyLook.fill, loyaltyLook.lines]}>
      <Title {...AutomationUtils.testProps('ttlThankYouCardTitle')}>{title}</Title>
      <View style={loyaltyLook.lines} {...AutomationUtils.testProps('txtThankYouCardContent')}>
        {children}
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 12 } });
