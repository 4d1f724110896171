import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { ListingStack } from '#/features/search/ListingStack';
import { SearchActions } from '#/features/search/SearchActions';
import { SearchSelector } from '#/features/search/SearchSelector';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { startShop } from '#/testing/startShop';
import { CategoryFilterScreen } from './CategoryFilterScreen';

const nothing = { top: 0, bottom: 0, left: 0, right: 0 };

test('a pick hands over a narrowed copy of the search and leaves the listing’s own alone', async () => {
  const { store, until } = await startShop({ concept: 'vorn', isCustomer: false });
  const black = { key: 'color.en', value: 'Black' };
  for (const action of ListingStack.open('Search', 'Search', { categoryId: 'women', facets: [black] }))
    store.dispatch(action);
  store.dispatch(SearchActions.refineSearch('Search'));
  await until((state) => !SearchSelector.isRefining(state, 'Search'));

  const [goBack, onCategorySelectedCallback] = [jest.fn(), jest.fn()];
  await render(
    <SafeAreaProvider initialMetrics={{ insets: nothing, frame: { x: 0, y: 0, width: 390, height: 844 } }}>
      <Provider store={store}>
        <CategoryFilterScreen
          navigation={{ goBack } as unknown as AppNavigation}
          route={{ key: '1', name: 'CategoryFilter', params: { onCategorySelectedCallback } }}
        />
      </Provider>
    </SafeAreaProvider>,
  );
  await fireEvent.press(screen.getByText('Dresses'));

  const dresses = { key: 'categoryFacetValue.en', value: 'women-dresses' };
  const applied = (stack: string) => SearchSelector.getSearchActiveFilters(store.getState(), stack);
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(onCategorySelectedCallback).toHaveBeenCalledWith('Search-women-dresses', dresses);
  expect([applied('Search'), applied('Search-women-dresses')]).toEqual([[black], [black, dresses]]);
});
