import { useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { AppStateService } from '#/boot/AppStateService';
import { useNewest } from '#/components/hooks/useNewest';
import { useStableCallback } from '#/components/hooks/useStableCallback';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { AlgoliaService } from '#/features/search/AlgoliaService';
import { SearchActions } from '#/features/search/SearchActions';
import { I18nService } from '#/i18n/I18nService';
import { NavigationUtils } from '#/links/NavigationUtils';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { searchEvents } from '../../searchEvents';
import type { Suggestions } from './Suggestions';
import type { SearchVariant } from './searchVariant';

const typingPause = 100;
/** From the answer on: whoever types within it means more than the keyword. */
const redirectPause = 1000;

interface State {
  readonly searchString: string;
  readonly loading: boolean;
  readonly errorMessage: string;
  readonly suggestions?: Suggestions;
}

const empty: State = { searchString: '', loading: false, errorMessage: '' };

/** The text in the field and what is suggested for it. An answer to a text that has changed since is dropped. */
export function useSuggestions(variant: SearchVariant) {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const [state, setState] = useState(empty);
  const newest = useNewest();
  const redirects = useNewest();
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);

  const abandon = useStableCallback(() => {
    newest.begin();
    clearTimeout(pause.current);
  });
  useEffect(() => abandon, [abandon]);

  /** For whoever chooses something else, or goes elsewhere. */
  const cancelRedirect = useStableCallback(() => void redirects.begin());
  useEffect(() => navigation.onBlur(cancelRedirect), [navigation, cancelRedirect]);

  const redirectUrl = useStableCallback((url: string, query: string) => {
    if (!navigation.isFocused()) return;
    dispatch(searchEvents.redirected(query));
    NavigationUtils.onDeepLinkPress(url, AppStateService.appState, navigation);
  });

  async function askForProducts(query: string, isCurrent: () => boolean) {
    try {
      const answer = await AlgoliaService.getSuggestions({ query, facets: [] });
      if (!isCurrent()) return undefined;
      const redirect = answer.userData[0]?.redirect;
      if (redirect) return { redirect };
      dispatch(AnalyticsActions.trackProductSearch(query, true));
      dispatch(SearchActions.setSearchQueryId(answer.queryId));
      return { products: { text: query, answer } };
    } catch (error) {
      if (isCurrent()) dispatch(AnalyticsActions.trackProductSearch(query, false));
      return { failure: (error instanceof Error && error.message) || I18nService.t('common:genericError') };
    }
  }

  const search = useStableCallback(async (query: string, mayRedirect: () => boolean) => {
    const isCurrent = newest.watch();
    const [found, queries] = await Promise.all([
      variant === 'A' ? undefined : askForProducts(query, isCurrent),
      variant === 'control'
        ? undefined
        : AlgoliaService.getSuggestions({ query, facets: [], querySuggestions: true }).catch(() => undefined),
    ]);
    if (!query || !isCurrent()) return;
    setState(({ suggestions: before }) => ({
      searchString: query,
      loading: false,
      errorMessage: found?.failure ?? '',
      suggestions: {
        text: query,
        redirect: found?.redirect,
        queries: queries ?? before?.queries,
        products: found?.products ?? before?.products,
      },
    }));
    if (!found?.redirect) return;
    await new Promise((resolve) => setTimeout(resolve, redirectPause));
    if (isCurrent() && mayRedirect()) redirectUrl(found.redirect, query);
  });

  const initiateSuggestions = useStableCallback((text: string) => {
    abandon();
    const isBlank = !text.trim();
    setState(({ suggestions }) =>
      isBlank
        ? { ...empty, searchString: text }
        : { searchString: text, loading: true, errorMessage: '', suggestions },
    );
    const mayRedirect = redirects.begin();
    pause.current = setTimeout(() => search(isBlank ? '' : text, mayRedirect), typingPause);
  });

  return {
    ...state,
    redirectUrl,
    cancelRedirect,
    initiateSuggestions,
    updateSearchString: useStableCallback((text: string) => {
      if (text && text !== state.searchString) initiateSuggestions(text);
    }),
    onRetryPress: useStableCallback(() => initiateSuggestions(state.searchString)),
    onCloseSearchPress: useStableCallback(() => {
      abandon();
      setState(empty);
    }),
  };
}
