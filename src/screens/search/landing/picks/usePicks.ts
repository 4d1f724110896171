import { Keyboard } from 'react-native';
import { useDispatch } from 'react-redux';
import { AnalyticsUtils } from '#/analytics/AnalyticsUtils';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { useStableCallback } from '#/components/hooks/useStableCallback';
import { ConfigHelper } from '#/config/ConfigHelper';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { CommonActions } from '#/events/CommonActions';
import type { NavigationNode } from '#/features/home/models/NavigationNode';
import type { ProductCategory } from '#/features/search/models/ProductCategory';
import type { QuerySuggestion } from '#/features/search/models/QuerySuggestionsResponse';
import type { SuggestionProduct } from '#/features/search/models/SuggestionProduct';
import { SearchActions } from '#/features/search/SearchActions';
import type { SearchCriteria } from '#/features/search/SearchCriteria';
import { NavigationUtils } from '#/links/NavigationUtils';
import { openProduct } from '#/links/openProduct';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { StackNames } from '#/navigation/StackNames';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { nodeScreenName } from '../../../home/departments/nodeScreenName';
import { searchEvents } from '../../searchEvents';
import { capitalised } from '../capitalised';
import type { Suggestions } from '../suggestions/Suggestions';
import type { SearchVariant } from '../suggestions/searchVariant';

interface Field {
  readonly searchString: string;
  readonly suggestions?: Suggestions;
  redirectUrl(url: string, query: string): void;
  cancelRedirect(): void;
  onCloseSearchPress(): void;
}

const stackName = StackNames.search;

/** Every way to leave the search screen with a choice. */
export function usePicks(
  variant: SearchVariant,
  { searchString, suggestions, redirectUrl, cancelRedirect, onCloseSearchPress }: Field,
  addRecentSearch: (text: string) => Promise<void>,
) {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();

  /** One choice at a time; none takes effect once the shopper has left while the phone's store was read. */
  const { run: leave } = useSingleRun(async (preparation: () => Promise<unknown>, go: () => void) => {
    if (!navigation.isFocused()) return;
    cancelRedirect();
    await preparation();
    if (!navigation.isFocused()) return;
    Keyboard.dismiss();
    go();
    onCloseSearchPress();
  });

  function openListing(searchCriteria: SearchCriteria, pageTitle?: string) {
    dispatch(SearchActions.updateSearchCriteria(searchCriteria, stackName));
    navigation.open(RouteNames.productSearch, { pageTitle, stackName });
  }

  const searchFor = (typed: string, open: () => void) =>
    leave(
      () => addRecentSearch(typed),
      () => {
        open();
        dispatch(searchEvents.resultsScreen());
      },
    );

  return {
    onSubmit: useStableCallback(({ text }: { readonly text: string }) => {
      if (!text.trim()) return;
      const report = () => {
        if (ConfigHelper.isSearchHeaderEnabled()) dispatch(searchEvents.submitted(text));
      };
      const redirect = suggestions?.text === text && suggestions.redirect;
      if (redirect) {
        leave(
          () => addRecentSearch(text),
          () => {
            report();
            redirectUrl(redirect, text);
          },
        );
        return;
      }
      // Only this text's own answer can tell. Without it the listing finds out.
      const findsNothing = suggestions?.products?.text === text && suggestions.products.answer.total === 0;
      const criteria = { query: text, facets: [] };
      searchFor(text, () => {
        report();
        if (!findsNothing) return openListing(criteria, PlatformUtils.isAndroid() ? text : undefined);
        dispatch(SearchActions.updateSearchCriteria(criteria, stackName));
        navigation.open(RouteNames.noSearchResultsScreen, { searchString: text });
      });
    }),

    onQuerySuggestionPress: useStableCallback(({ query }: QuerySuggestion) => {
      const title = capitalised(query) || undefined;
      searchFor(searchString, () => {
        if (variant !== 'control') dispatch(searchEvents.queryPicked(variant));
        openListing({ query: title ?? searchString, facets: [] }, title);
      });
    }),

    /** Without a category: all products of the text. */
    onSuggestionPress: useStableCallback((category?: ProductCategory) => {
      searchFor(searchString, () => {
        const title = PlatformUtils.isAndroid() ? searchString : category?.title;
        openListing({ categoryId: category?.id, query: searchString, facets: [] }, title);
        dispatch(searchEvents.categoryPicked(variant));
      });
    }),

    onTopResultPress: useStableCallback((product: SuggestionProduct, index: number) => {
      const { id: code, name, queryId } = product;
      const click = { queryID: queryId, objectIDs: [code], positions: [index + 1] };
      const params = { code, name, stackName, fromScreen: stackName, queryId };
      leave(
        async () => {
          const userToken = await AnalyticsUtils.getUniqueUserId();
          dispatch(AnalyticsActions.trackAlgoliaClickEvent({ userToken, ...click }));
        },
        () => {
          if (product.isGiftCardProduct) {
            dispatch(CommonActions.resetProductState());
            navigation.open(NavigationUtils.getRouteForStack(RouteNames.giftCardDetails, navigation), params);
          } else openProduct(navigation, params);
          dispatch(searchEvents.productPicked());
        },
      );
    }),

    onDepartmentPress: useStableCallback((category: NavigationNode) => {
      if (!navigation.isFocused()) return;
      Keyboard.dismiss();
      NavigationUtils.navigate(category, navigation);
      dispatch(AnalyticsActions.trackCategoryClick({ category }));
      const name = nodeScreenName.ofDepartment(category);
      if (name) dispatch(AnalyticsActions.trackScreenName(name));
    }),
  };
}

export type Picks = ReturnType<typeof usePicks>;
