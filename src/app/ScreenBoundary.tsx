import { Component, type ReactNode } from 'react';
import { ErrorRetryView } from '#/components/organisms/ErrorRetryView';
import { I18nService } from '#/i18n/I18nService';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { CrashReporter } from '#/utils/CrashReporter';
import { BarePage } from './BarePage';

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
      <BarePage navigation={navigation}>
        <ErrorRetryView
          text={I18nService.t('common:genericError')}
          onPress={() => this.setState({ hasFailed: false })}
        />
      </BarePage>
    );
  }
}
