import { Filter } from '#/features/search/Filter';
import { FilterHelper } from '#/features/search/FilterHelper';
import { FilterKeys } from '#/features/search/FilterKeys';
import { SearchButtonType } from '#/features/search/SearchButtonType';
import { SearchSelector } from '#/features/search/SearchSelector';
import { I18nService } from '#/i18n/I18nService';
import type { WithSearch } from './useStack';

function plainFacet(state: WithSearch, stack: string, key: string, button: SearchButtonType) {
  const facet = SearchSelector.getFilterForFacet(state, key, button, stack);
  return facet instanceof Filter ? facet : undefined;
}

/** The facets that a stack's screens show, for `useStack`. */
export const stackFacets = {
  all: (state: WithSearch, stack: string) => SearchSelector.getFilters(state, SearchButtonType.refine, stack),
  sort: (state: WithSearch, stack: string) =>
    plainFacet(state, stack, FilterKeys.Sort, SearchButtonType.refine),
  category: (state: WithSearch, stack: string) =>
    plainFacet(state, stack, FilterHelper.categoryFacetKey(I18nService.locale), SearchButtonType.category),
  /** A category's page does not know yet in which order its sub-categories stand. */
  isOrderAwaited: (state: WithSearch, stack: string) =>
    !!SearchSelector.getSearchCriteria(state, stack)?.categoryId &&
    !SearchSelector.getSubCategoryInformation(state, stack),
};
