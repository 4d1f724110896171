import type { ReactNode } from 'react';
import type { useLoaded } from '#/components/hooks/useLoaded';
import { ContentStateView } from '#/components/organisms/ContentStateView';
import { ErrorRetryView } from '#/components/organisms/ErrorRetryView';
import { PageScroller } from './PageScroller';

interface Props {
  loaded: ReturnType<typeof useLoaded<unknown>>;
  /** The page came, but has nothing to show. */
  isBlank?: boolean;
  children?: ReactNode;
}

/** A content page that a screen loads for itself: the wait, the failure or the emptiness with a retry, or the page. */
export const LoadedPage = ({
  loaded: { value, error, isLoading, reload },
  isBlank = false,
  children,
}: Props) => (
  <ContentStateView
    error={error}
    loading={isLoading}
    empty={!value || isBlank}
    renderEmpty={<ErrorRetryView onPress={reload} />}
    onErrorPress={reload}
    renderComponent={<PageScroller>{children}</PageScroller>}
  />
);
