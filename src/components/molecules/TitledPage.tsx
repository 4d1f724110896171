import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { StatusBarView } from '../atoms/StatusBarView';
import { NavToolbar } from './NavToolbar';

/** A screen that is left by the arrow on both phones, and makes room for the keyboard. Without a title it has no bar. */
export function TitledPage({ title, children }: { title?: string; children?: ReactNode }) {
  const navigation = useAppNavigation();
  return (
    <View style={styles.page}>
      <StatusBarView />
      {!!title && <NavToolbar displayBackArrow title={title} onBackPress={() => navigation.goBack()} />}
      <KeyboardAvoidingView style={styles.fill} behavior={PlatformUtils.isIOS() ? 'padding' : undefined}>
        <SafeAreaView edges={['bottom']} style={styles.fill}>
          <View style={styles.fill}>{children}</View>
        </SafeAreaView>
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colors.white },
  fill: { flex: 1 },
});
