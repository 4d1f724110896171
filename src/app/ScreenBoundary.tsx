import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { StatusBarView } from '#/components/atoms/StatusBarView';
import { NavToolbar } from '#/components/molecules/NavToolbar';
import { ErrorRetryView } from '#/components/organisms/ErrorRetryView';
import { I18nService } from '#/i18n/I18nService';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { theme } from '#/theme/theme';
import { CrashReporter } from '#/utils/CrashReporter';

interface Props {
  readonly name: string;
  readonly navigation: Pick<AppNavigation, 'canGoBack' | 'goBack'>;
  readonly children: ReactNode;
}

/** Keeps a throw while drawing to its one screen, which can be tried again or left. */
export class ScreenBoundary extends Component<Props, { readonly hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown): void {
    CrashReporter.updateCrash(`${this.props.name} could not be drawn`, String(error));
  }

  override render(): ReactNode {
    const { navigation, children } = this.props;
    if (!this.state.hasFailed) return children;
    return (
      <View style={styles.page}>
        <StatusBarView />
        {navigation.canGoBack() && <NavToolbar displayBackArrow onBackPress={navigation.goBack} />}
        <ErrorRetryView
          text={I18nService.t('common:genericError')}
          onPress={() => this.setState({ hasFailed: false })}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: theme.colors.white } });
