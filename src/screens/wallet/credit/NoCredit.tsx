import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/atoms/Icon';
import { Text } from '#/components/atoms/Text';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';

const { testProps } = AutomationUtils;

export const NoCredit = ({ title, size, color }: { title: string; size: number; color: string }) => (
  <View style={styles.block}>
    <Icon name="my-credit" size={size} color={color} {...testProps('icoMyCredit')} />
    <Text type="large" textType="bold" style={styles.title} {...testProps('txtNoCredit')}>
      {title}
    </Text>
    <Text isMuted style={styles.grey} {...testProps('txtNoCreditSub')}>
      {I18nService.t('myAccount:noCreditSub')}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 10, paddingVertical: 32 },
  title: { textAlign: 'center' },
  grey: { textAlign: 'center' },
});
