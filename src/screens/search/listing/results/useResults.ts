import { useEffect, useMemo, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useOnFocus } from '#/components/hooks/useOnFocus';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { AlgoliaService } from '#/features/search/AlgoliaService';
import { FilterKeys } from '#/features/search/FilterKeys';
import { SearchResponse } from '#/features/search/models/SearchResponse';
import { SearchActions } from '#/features/search/SearchActions';
import { SearchSelector } from '#/features/search/SearchSelector';
import { I18nService } from '#/i18n/I18nService';
import { listingEvents } from '../listingEvents';
import type { WithSearch } from '../useStack';
import type { Results } from './Results';

const awaited: Results = { key: '', isFiltered: false, products: [], page: 0, isAsking: true, error: '' };

/** A later page that could not get the category's record must not take away the title and reshape every picture. */
function withKnownCategory(page: SearchResponse, before?: SearchResponse): SearchResponse {
  const { products, facets, totalHits, language, category, queryId, algoliaABTest, redirect } = page;
  const known = before?.category ?? category;
  return new SearchResponse(products, facets, totalHits, language, known, queryId, algoliaABTest, redirect);
}

/** A stack's products, page by page. */
export function useResults(stack: string) {
  const store = useStore<WithSearch>();
  const [results, setResults] = useState(awaited);
  // An answer counts only while what asked for it is still here.
  const current = useRef(results);
  useEffect(
    () => () => {
      current.current = awaited;
    },
    [],
  );

  const verbs = useMemo(() => {
    const show = (next: Results) => {
      current.current = next;
      setResults(next);
    };

    function report({ products, queryId, algoliaABTest: test }: SearchResponse, before: Results) {
      if (before.page === 0) {
        store.dispatch(SearchActions.setSearchQueryId(queryId));
        if (test.abTestId && test.abTestVariantID) store.dispatch(listingEvents.rankingTested(test));
      }
      store.dispatch(AnalyticsActions.trackProductList({ products, currentIndex: before.products.length }));
    }

    async function askAfter(held: Results): Promise<void> {
      const state = store.getState();
      const key = SearchSelector.getResultsKey(state, stack);
      const { query, categoryId } = SearchSelector.getSearchCriteria(state, stack) ?? {};
      const facets = SearchSelector.getSearchActiveFilters(state, stack);
      const isFiltered = facets.some(
        (facet) => facet.key !== FilterKeys.Sort && SearchSelector.isClearable(state, stack, facet),
      );
      // The refine screens can change the filters without a reload: such a page does not belong behind these.
      const asking = { ...(held.key === key ? held : awaited), key, isFiltered, isAsking: true, error: '' };
      show(asking);
      try {
        const page = await AlgoliaService.getSearchResults({ query, categoryId, facets, page: asking.page });
        if (current.current !== asking) return;
        const answer = withKnownCategory(page, asking.answer);
        report(answer, asking);
        const products = answer.products.length ? [...asking.products, ...answer.products] : asking.products;
        show({ ...asking, products, page: asking.page + 1, answer, isAsking: false });
      } catch (failure) {
        const error = (failure instanceof Error && failure.message) || I18nService.t('common:genericError');
        if (current.current === asking) show({ ...asking, isAsking: false, error });
      }
    }

    return {
      /** From the first page, with new counts for the filters. */
      reload(): void {
        store.dispatch(SearchActions.refineSearch(stack));
        askAfter(awaited);
      },
      /** Anew if the refine screens have changed the filters. */
      followFilters(): void {
        const { key } = current.current;
        if (key && key !== SearchSelector.getResultsKey(store.getState(), stack)) askAfter(awaited);
      },
      /** The next page, or the one that failed. The first empty page ends the list. */
      loadMore(): void {
        const held = current.current;
        if (held.isAsking || held.answer?.products.length === 0) return;
        if (SearchSelector.hasRefineError(store.getState(), stack))
          store.dispatch(SearchActions.refineSearch(stack));
        askAfter(held);
      },
    };
  }, [store, stack]);

  useOnFocus(verbs.followFilters);

  return { results, reload: verbs.reload, loadMore: verbs.loadMore };
}
