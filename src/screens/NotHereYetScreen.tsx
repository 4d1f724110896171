import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/atoms/Icon';
import { Text } from '#/components/atoms/Text';
import { Title } from '#/components/atoms/Title';
import { I18nService } from '#/i18n/I18nService';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { theme } from '#/theme/theme';

/** Stands for every screen that later work brings. */
export function NotHereYetScreen({ navigation }: ScreenProps) {
  return (
    <View style={styles.page}>
      <Icon name="arrow-left" onPress={navigation.goBack} style={styles.back} />
      <Title type="small" style={styles.text}>
        {I18nService.t('common:notHereYet')}
      </Title>
      <Text type="small" style={styles.text}>
        {I18nService.t('common:notHereYetText')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 32,
    backgroundColor: theme.colors.white,
  },
  back: { position: 'absolute', top: 24, start: 16 },
  text: { textAlign: 'center' },
});
