import { NavigationContext } from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore } from 'redux';
import { SearchActions } from '#/features/search/SearchActions';
import { searchReducer } from '#/features/search/SearchReducer';
import { SearchSelector } from '#/features/search/SearchSelector';
import { useStack } from './useStack';

type Navigation = ComponentProps<typeof NavigationContext.Provider>['value'];

test('a covered screen follows a tick a moment later, without waiting for Back', async () => {
  const store = legacy_createStore(combineReducers({ search: searchReducer }));
  let isInFront = true;
  const navigation = { isFocused: () => isInFront } as Navigation;
  const { result } = renderHook(() => useStack('Search', SearchSelector.getRefineActiveFilters).length, {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <NavigationContext.Provider value={navigation}>{children}</NavigationContext.Provider>
      </Provider>
    ),
  });
  const tick = (value: string) =>
    act(() => void store.dispatch(SearchActions.addFilter({ key: 'color.en', value }, 'Search')));
  tick('Black');
  expect(result.current).toBe(1);
  isInFront = false;
  tick('Blue');
  expect(result.current).toBe(1);
  await waitFor(() => expect(result.current).toBe(2));
});
