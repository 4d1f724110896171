import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { useWhileInFront } from '#/components/hooks/useWhileInFront';
import { ConfigHelper } from '#/config/ConfigHelper';
import { RecommendationSelector } from '#/features/recommendations/RecommendationSelector';
import type { SearchResponse } from '#/features/search/models/SearchResponse';
import { SearchSelector } from '#/features/search/SearchSelector';
import { stackFacets } from '../stackFacets';
import { useStack } from '../useStack';
import { type InlineFilter, inlineFilters } from './inlineFilters';

type State = Parameters<typeof RecommendationSelector.showFiltersInPLP>[0];

/** The filters between a category's products. None comes or goes while the listing is covered: it would lose its place. */
export function useInlineFilters(stack: string, answer: SearchResponse): readonly InlineFilter[] {
  const isCategoryPage = useStack(stack, SearchSelector.getSearchCriteria)?.categoryId !== undefined;
  const isOn = useSelector((state: State) => RecommendationSelector.showFiltersInPLP(state)?.visible);
  const facets = useStack(stack, stackFacets.all);
  const category = useStack(stack, stackFacets.category);
  const ranked = answer.category?.algoliaAnalytics[answer.language];
  return useWhileInFront(
    useMemo(() => {
      if (!isCategoryPage || !isOn) return [];
      const ranking = ranked?.map(({ facetName }) => facetName) ?? [];
      return inlineFilters({ ranking, facets, category, hidden: ConfigHelper.getFiltersHiddenInPLP() });
    }, [isCategoryPage, isOn, ranked, facets, category]),
  );
}
