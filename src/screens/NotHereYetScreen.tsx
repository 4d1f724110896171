import { Image, StyleSheet, View } from 'react-native';
import { BackArrow } from '#/components/atoms/BackArrow';
import { Text } from '#/components/atoms/Text';
import { Title } from '#/components/atoms/Title';
import { I18nService } from '#/i18n/I18nService';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';

/** Stands for every screen that later work brings. */
export function NotHereYetScreen({ navigation }: ScreenProps) {
  return (
    <View style={styles.page}>
      {navigation.canGoBack() && <BackArrow onBackPress={navigation.goBack} style={styles.back} />}
      <Image source={Images.uspIcon4} style={styles.picture} />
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
  picture: { width: 160, height: 160 },
  text: { textAlign: 'center' },
});
