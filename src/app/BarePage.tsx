import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { StatusBarView } from '#/components/atoms/StatusBarView';
import { NavToolbar } from '#/components/molecules/NavToolbar';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { theme } from '#/theme/theme';

interface Props {
  readonly navigation: Pick<AppNavigation, 'canGoBack' | 'goBack'>;
  readonly children: ReactNode;
}

/** Stands in for a screen that cannot be drawn, and keeps the way back open. */
export const BarePage = ({ navigation, children }: Props) => (
  <View style={styles.page}>
    <StatusBarView />
    {navigation.canGoBack() && <NavToolbar displayBackArrow onBackPress={navigation.goBack} />}
    <View style={styles.page}>{children}</View>
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: theme.colors.white } });
