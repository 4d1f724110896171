import type { ReactNode } from 'react';
import { useTranslation } from '#/i18n/useTranslation';
import { EmptyTextView } from './EmptyTextView';
import { ErrorRetryView } from './ErrorRetryView';
import { SpinnerOverlay } from './SpinnerOverlay';

interface Props {
  /** A message; the empty text means that all is well. */
  error?: string | null;
  loading?: boolean;
  empty?: boolean;
  renderComponent?: ReactNode;
  renderError?: ReactNode;
  renderLoading?: ReactNode;
  renderEmpty?: ReactNode;
  onErrorPress?: () => void;
  loadingText?: string;
  emptyText?: string;
}

/** What a screen with loaded data shows: the first that applies of error, loading, empty and content. */
export function ContentStateView(props: Props) {
  const { t } = useTranslation();
  const { error, loading, empty, onErrorPress, loadingText = t('pleaseWait'), emptyText } = props;
  if (error) return props.renderError ?? <ErrorRetryView text={error} onPress={onErrorPress} />;
  if (loading) return props.renderLoading ?? <SpinnerOverlay visible text={loadingText} />;
  if (empty) return props.renderEmpty ?? <EmptyTextView text={emptyText} />;
  return props.renderComponent;
}
