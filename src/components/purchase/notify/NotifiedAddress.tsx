import { StyleSheet, View } from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { Icon } from '../../atoms/Icon';
import { Text } from '../../atoms/Text';

/** The address that will hear when the product is back. */
export const NotifiedAddress = ({ email }: { email: string }) => (
  <View style={styles.strip}>
    <Icon name="tick" size={16} color={theme.colors.green} {...AutomationUtils.testProps('iTickIcon')} />
    <Text type="small" isMuted style={styles.email} {...AutomationUtils.testProps('txtNotifyEmail')}>
      {email}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    backgroundColor: theme.colors.whiteSmoke,
  },
  email: { flexShrink: 1 },
});
