import type { ReactNode } from 'react';
import type { useLoaded } from '#/components/hooks/useLoaded';
import { ContentStateView } from '#/components/organisms/ContentStateView';
import { PageScroller } from './PageScroller';

interface Props {
  loaded: ReturnType<typeof useLoaded<unknown>>;
  children?: ReactNode;
}

/** A content page that a screen loads for itself: the wait, the failure with its retry, or the page. */
export const LoadedPage = ({ loaded: { value, error, isLoading, reload }, children }: Props) => (
  <ContentStateView
    error={error}
    loading={isLoading}
    empty={!value}
    onErrorPress={reload}
    renderComponent={<PageScroller>{children}</PageScroller>}
  />
);
