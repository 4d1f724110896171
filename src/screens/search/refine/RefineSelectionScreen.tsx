import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { CS } from '#/events/CS';
import type { FacetSelection } from '#/features/search/FacetSelection';
import { FilterKeys } from '#/features/search/FilterKeys';
import type { FilterOption } from '#/features/search/FilterOption';
import { ListingStack } from '#/features/search/ListingStack';
import { SearchActions } from '#/features/search/SearchActions';
import { SearchButtonType } from '#/features/search/SearchButtonType';
import { SearchSelector } from '#/features/search/SearchSelector';
import { SearchUtils } from '#/features/search/SearchUtils';
import { I18nService } from '#/i18n/I18nService';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { StackNames } from '#/navigation/StackNames';
import { listingEvents } from '../listing/listingEvents';
import { useStack } from '../listing/useStack';
import { FacetOptions } from './FacetOptions';
import { NavBarFilter } from './NavBarFilter';
import { RefineFrame } from './RefineFrame';
import type { RefineSelectionParams } from './RefineParams';

/** The options of one facet. */
export function RefineSelectionScreen({ navigation, route: { params } }: ScreenProps<RefineSelectionParams>) {
  const { stackName: stack = StackNames.search, facetKey = '', refineScreenKey } = params;
  const dispatch = useDispatch();
  const facet = useStack(stack, (state) =>
    SearchSelector.getFilterForFacet(state, facetKey, SearchButtonType.refine, stack),
  );
  const pending = useStack(stack, SearchSelector.getRefineActiveFilters);
  const isCategory = facetKey.includes(FilterKeys.CategoryFacet);

  useEffect(() => void dispatch(AnalyticsActions.trackScreenName({ cs: CS.refineSelection })), [dispatch]);

  /** One by one: the basket's refine screen lies in its tab, and this one above all tabs. */
  function returnToListing(): void {
    navigation.goBack();
    if (refineScreenKey) navigation.goBackFrom(refineScreenKey);
  }
  function select(key: string, { key: value, isActive }: FilterOption): void {
    const choice = { key, value };
    if (!isActive) dispatch(listingEvents.optionTicked(value));
    if (isCategory) {
      const derived = ListingStack.pickCategory(dispatch, stack, choice);
      returnToListing();
      params.onCategorySelectedCallback?.(derived, choice);
    } else if (!isActive || key !== FilterKeys.Sort) {
      dispatch((isActive ? SearchActions.removeFilter : SearchActions.addFilter)(choice, stack));
      dispatch(SearchActions.refineSearch(stack));
    }
  }
  /** Sizes go one kind at a time. The rank that a link asks for is none. */
  function clear(): void {
    const isSize = (chosen: FacetSelection) => chosen.key.includes(facetKey) && SearchUtils.hasChip(chosen);
    const size = facetKey === FilterKeys.Size ? pending.find(isSize) : undefined;
    dispatch(SearchActions.clearFacetFilters(size?.key ?? facetKey, stack));
    dispatch(SearchActions.refineSearch(stack));
  }
  function showProducts(): void {
    dispatch(SearchActions.applyFilter(stack));
    params.onShowAllTapped?.();
    returnToListing();
  }

  return (
    <RefineFrame
      stack={stack}
      onShowProducts={isCategory ? undefined : showProducts}
      bar={
        <NavBarFilter
          displayBackArrow
          leftButtonText={facet?.title}
          rightButtonText={I18nService.t('common:clear')}
          shouldShowClearAll={facetKey !== FilterKeys.Sort}
          onClearAllPress={clear}
          onCrossPress={navigation.goBack}
        />
      }
    >
      {facet && <FacetOptions facet={facet} onSelect={select} />}
    </RefineFrame>
  );
}
