import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { LiveChatButton } from '#/components/contact/LiveChatButton';
import { useIsInFront } from '#/components/hooks/useIsInFront';
import { NavToolbar } from '#/components/molecules/NavToolbar';
import { ContentStateView } from '#/components/organisms/ContentStateView';
import { Page } from '#/components/page/Page';
import { ListingStack } from '#/features/search/ListingStack';
import { SearchSelector } from '#/features/search/SearchSelector';
import type { ListingParams } from '#/links/ListingParams';
import { NavigationUtils } from '#/links/NavigationUtils';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { StackNames } from '#/navigation/StackNames';
import { searchEvents } from '../searchEvents';
import { useListingFilters } from './filters/useListingFilters';
import { useListingBasket } from './grid/useListingBasket';
import { ListingContent } from './ListingContent';
import { useIsSettled } from './results/useIsSettled';
import { useOpening } from './results/useOpening';
import { useProductTap } from './results/useProductTap';
import { useResults } from './results/useResults';
import { useStack } from './useStack';

/** The products of a search, a category or a link. */
export function ProductSearchScreen({ navigation, route: { key, params } }: ScreenProps<ListingParams>) {
  const { stackName = StackNames.search, fromNavigationPath: origin = RouteNames.productSearch } = params;
  const stack = ListingStack.nameOf(stackName, key);
  const dispatch = useDispatch();
  const { results, reload, loadMore } = useResults(stack);
  useOpening(stack, params, reload);
  const filters = useListingFilters(stack, reload);

  const { answer } = results;
  const isSettled = useIsSettled(stack, answer !== undefined);
  const title = params.pageTitle || answer?.categoryName || '';
  const openProduct = useProductTap({ stack, title, answer, origin });
  const basket = useListingBasket();

  const searchString = useStack(stack, SearchSelector.getSearchCriteria)?.query;
  // What filters have emptied stays, with the way to take them back.
  const isNothingFound = answer !== undefined && results.products.length === 0 && !results.isFiltered;
  // Only where somebody has searched: the listing of a link could lead to itself.
  const keywordPage = isNothingFound && !params.searchCriteria ? answer.redirect : '';
  const isInFront = useIsInFront(!!keywordPage);
  useEffect(() => {
    if (!isNothingFound || !searchString) return;
    if (!keywordPage) navigation.replace(RouteNames.noSearchResultsScreen, { searchString });
    else if (isInFront) {
      dispatch(searchEvents.redirected(searchString));
      NavigationUtils.openInPlace(keywordPage, navigation);
    }
  }, [dispatch, navigation, isNothingFound, searchString, keywordPage, isInFront]);

  return (
    <Page
      header={
        <NavToolbar
          displayBackArrow
          title={title}
          logo={!title}
          onBackPress={() => {
            params.onGoBack?.();
            navigation.goBack();
          }}
        />
      }
      cover={basket.view}
    >
      <ContentStateView
        error={answer ? '' : results.error}
        loading={!isSettled || !!keywordPage}
        onErrorPress={loadMore}
        renderComponent={
          answer && (
            <ListingContent
              stack={stack}
              results={results}
              answer={answer}
              filters={filters}
              onLoadMore={loadMore}
              onProductPress={openProduct}
              onAddToBasket={basket.offer}
            />
          )
        }
      />
      <LiveChatButton />
    </Page>
  );
}
