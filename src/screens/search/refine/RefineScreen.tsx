import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useOnFocus } from '#/components/hooks/useOnFocus';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { CS } from '#/events/CS';
import { Filter } from '#/features/search/Filter';
import { FilterKeys } from '#/features/search/FilterKeys';
import { SearchActions } from '#/features/search/SearchActions';
import { SearchSelector } from '#/features/search/SearchSelector';
import { I18nService } from '#/i18n/I18nService';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import { StackNames } from '#/navigation/StackNames';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { useDiscardQuestion } from '../listing/filters/useDiscardQuestion';
import { stackFacets } from '../listing/stackFacets';
import { useStack } from '../listing/useStack';
import { FacetRow } from './FacetRow';
import { NavBarFilter } from './NavBarFilter';
import { PriceSlider } from './PriceSlider';
import type { Range } from './priceRange';
import { RefineFrame } from './RefineFrame';
import type { RefineParams, RefineSelectionParams } from './RefineParams';

const pricesOf = (facet: Filter) => ({
  min: facet.getPriceByKey('min'),
  max: facet.getPriceByKey('max'),
  selectedMin: facet.getPriceByKey('selectedMin'),
  selectedMax: facet.getPriceByKey('selectedMax'),
});

/** All facets of a listing. What is chosen here is only counted until the shopper asks for the products. */
export function RefineScreen({ navigation, route }: ScreenProps<RefineParams>) {
  const { stackName: stack = StackNames.search, onShowAllTapped } = route.params;
  const dispatch = useDispatch();
  const facets = useStack(stack, stackFacets.all);
  const isClearable = useStack(stack, (state) =>
    SearchSelector.getRefineActiveFilters(state, stack).some((facet) =>
      SearchSelector.isClearable(state, stack, facet),
    ),
  );

  useEffect(() => void dispatch(SearchActions.refineSearch(stack)), [dispatch, stack]);
  useOnFocus(() => dispatch(AnalyticsActions.trackScreenName({ cs: CS.refine })));

  function showProducts(): void {
    dispatch(SearchActions.applyFilter(stack));
    onShowAllTapped?.();
    navigation.goBack();
  }
  const clearAll = useDiscardQuestion(() => {
    dispatch(SearchActions.clearAllFilters(stack));
    showProducts();
  });
  function close(): void {
    dispatch(SearchActions.refineInit(stack));
    dispatch(SearchActions.refineSearch(stack));
    navigation.goBack();
  }
  function choosePrices([low, high]: Range): void {
    dispatch(SearchActions.addFilter({ key: FilterKeys.Price, value: `${low} to ${high}` }, stack));
    dispatch(SearchActions.refineSearch(stack));
  }
  function openFacet(facetKey: string): void {
    const params: RefineSelectionParams = { ...route.params, facetKey, refineScreenKey: route.key };
    navigation.navigate(routeInStack(navigation.stackId, RouteNames.searchRefineSelection), params);
  }

  return (
    <>
      <RefineFrame
        stack={stack}
        onShowProducts={showProducts}
        isButtonInCapitals={PlatformUtils.isAndroid()}
        bar={
          <NavBarFilter
            leftButtonText={I18nService.t('discovery:filter')}
            rightButtonText={I18nService.t('discovery:clearAll')}
            shouldShowClearAll={isClearable}
            onClearAllPress={clearAll.ask}
            onCrossPress={close}
          />
        }
      >
        {facets.length > 0 &&
          facets.map((facet) =>
            facet.key === FilterKeys.Price && facet instanceof Filter ? (
              <PriceSlider
                key={facet.key}
                title={I18nService.t('discovery:priceRange')}
                options={pricesOf(facet)}
                updatePriceRange={choosePrices}
              />
            ) : (
              <FacetRow key={facet.key} facet={facet} onPress={() => openFacet(facet.key)} />
            ),
          )}
      </RefineFrame>
      {clearAll.dialog}
    </>
  );
}
