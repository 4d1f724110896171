import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useTranslation } from '#/i18n/useTranslation';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { StatusBarView } from '../atoms/StatusBarView';
import { NavToolbar } from '../molecules/NavToolbar';

/** A screen that is left by "Close" on iOS and by the arrow on Android. */
export function ClosablePage({ title, children }: { title: string; children?: ReactNode }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  return (
    <View style={styles.page}>
      <StatusBarView />
      <NavToolbar
        title={title}
        displayBackArrow={PlatformUtils.isAndroid()}
        leftButtonText={t('close')}
        onBackPress={() => navigation.goBack()}
      />
      <SafeAreaView edges={['bottom']} style={styles.fill}>
        <View style={styles.fill}>{children}</View>
      </SafeAreaView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colors.white },
  fill: { flex: 1 },
});
