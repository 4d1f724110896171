import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore } from 'redux';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';
import { recommendationReducer } from '#/features/recommendations/RecommendationReducer';
import { SearchActions } from '#/features/search/SearchActions';
import { searchReducer } from '#/features/search/SearchReducer';
import { useIsSettled } from './useIsSettled';

const stack = 'Search';
const answers = {
  counts: SearchActions.refineSearchFailure('The index is resting', stack),
  order: SearchActions.getSubCategoryInformationSuccess({}, stack),
  look: RecommendationActions.getABTestSearchPageNewPlpDone(null),
};

/** A category whose products have come, and every other answer but this one. */
function openWithout(late: string) {
  const store = legacy_createStore(
    combineReducers({ search: searchReducer, recommendations: recommendationReducer }),
  );
  store.dispatch(SearchActions.updateSearchCriteria({ categoryId: 'women', facets: [] }, stack));
  store.dispatch(SearchActions.refineSearch(stack));
  for (const [name, answer] of Object.entries(answers)) if (name !== late) store.dispatch(answer);
  const hook = renderHook((hasProducts: boolean) => useIsSettled(stack, hasProducts), {
    initialProps: true,
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  return { store, ...hook };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each(Object.entries(answers))('the products wait for the %s', (name, answer) => {
  const { store, result } = openWithout(name);
  expect(result.current).toBe(false);
  act(() => void store.dispatch(answer));
  expect(result.current).toBe(true);
});

test('an answer that does not come keeps them only for a while', () => {
  const { result } = openWithout('counts');
  act(() => jest.runOnlyPendingTimers());
  expect(result.current).toBe(true);
});

test('new counts leave the products in view, but a new search waits for them', () => {
  const { store, result, rerender } = openWithout('nothing');
  act(() => void store.dispatch(SearchActions.refineSearch(stack)));
  expect(result.current).toBe(true);
  rerender(false);
  rerender(true);
  expect(result.current).toBe(false);
});
