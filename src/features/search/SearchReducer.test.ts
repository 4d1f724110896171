import { CommonActions } from '#/events/CommonActions';
import type { Action } from '../actionCreators';
import { Filter } from './Filter';
import type { FacetSelection } from './FilterHelper';
import { FilterOption } from './FilterOption';
import { SearchActions as A } from './SearchActions';
import { searchReducer } from './SearchReducer';
import { initialSearchState, initialStackSearchState, type SearchState } from './SearchState';

const after = (...actions: readonly Action[]): SearchState =>
  actions.reduce<SearchState>((state, action) => searchReducer(state, action), initialSearchState);

const S = 'Search';
const facet = (text: string): FacetSelection => {
  const [key, value] = text.split('=');
  return { key, value };
};
const add = (text: string, stack = S) => A.addFilter(facet(text), stack);
const remove = (text: string, stack = S) => A.removeFilter(facet(text), stack);
const lists = (state: SearchState, stack = S) => {
  const { refineActiveFilters, searchActiveFilters } = state.byStack[stack].refine;
  return [refineActiveFilters, searchActiveFilters].map((list) =>
    list.map(({ key, value }) => `${key}=${value}`),
  );
};

test.each<[string, readonly Action[], pending: readonly string[], applied: readonly string[]]>([
  [
    'one value at a time takes the last',
    [add('percentageDiscount=10'), add('color=Red'), add('percentageDiscount=30')],
    ['color=Red', 'percentageDiscount=30'],
    [],
  ],
  ['of many values doubles stay', [add('color=Red'), add('color=Red')], ['color=Red', 'color=Red'], []],
  ['the exact value goes', [add('color=Red'), add('style=Red'), remove('style=Red')], ['color=Red'], []],
  ['or one of another key', [add('sizeYear=4'), remove('size=4')], [], []],
  ['a price goes by its key', [add('price=1 to 5'), remove('price=2 to 3')], [], []],
  [
    'a removal from the shared list counts at once',
    [add('color=Red'), A.applyFilter(S), A.refineInit(S), remove('color=Red')],
    [],
    [],
  ],
  [
    'after an addition it waits',
    [add('color=Red'), A.applyFilter(S), add('fit=Slim'), remove('color=Red')],
    ['fit=Slim'],
    ['color=Red'],
  ],
  [
    'a stack and its copy share their lists',
    [add('color=Red'), A.applyFilter(S), A.copySearchData(S, 'Search-1'), remove('color=Red', 'Search-1')],
    [],
    [],
  ],
  [
    'a filter is cleared',
    [add('color=Red'), add('fit=Slim'), A.clearFacetFilters('color', S)],
    ['fit=Slim'],
    ['fit=Slim'],
  ],
  [
    'only the first category survives',
    [
      A.addMultipleFilters(['color=Red', 'categoryFacetValue.en=A', 'categoryFacetValue.en=B'].map(facet), S),
      A.clearAllFilters(S),
    ],
    ['categoryFacetValue.en=A'],
    ['categoryFacetValue.en=A'],
  ],
])('%s', (_, actions, pending, applied) => {
  expect(lists(after(...actions))).toEqual([pending, applied]);
});

const filter = (key: string, counts: Readonly<Record<string, number>>) =>
  new Filter(
    key,
    key,
    'range',
    Object.entries(counts).map(([name, count]) => new FilterOption(name, name, count)),
  );
const priceRange = (min: number, max: number, selectedMin = min, selectedMax = max) =>
  filter('price', { min, max, selectedMin, selectedMax });
const answer = (...facets: readonly Filter[]) => A.refineSearchSuccess({ facets, totalHits: 3 }, S);
const nothingLeft = A.refineSearchSuccess({ facets: [], totalHits: 0 }, S);

test.each<[string, readonly Action[], readonly Filter[]]>([
  [
    'the range stays while a price is chosen',
    [add('price=50.9 to 200'), answer(priceRange(50, 190))],
    [priceRange(10, 500, 50.9, 200)],
  ],
  ['a price that is no range', [add('price=50'), answer(priceRange(50, 190))], [priceRange(10, 500)]],
  ['a new range without one', [answer(priceRange(20, 300))], [priceRange(20, 300)]],
  [
    'all that were offered, where nothing is left',
    [answer(filter('color', { Red: 1 }), priceRange(10, 500)), add('price=20 to 30'), nothingLeft],
    [filter('color', { Red: 1 }), priceRange(10, 500, 20, 30)],
  ],
  ['no range in the answer', [answer(filter('color', {}))], [filter('color', {}), priceRange(10, 500)]],
])('filters of the next answer: %s', (_, actions, expected) => {
  const { refine } = after(answer(priceRange(10, 500)), ...actions).byStack[S];
  expect(refine.filters).toEqual(expected);
});

test('the discounts offered before stay while one of them is chosen, none ticked', () => {
  const offered = filter('percentageDiscount', { '10': 4, '30': 2 });
  offered.isActive = true;
  const left = filter('percentageDiscount', { '30': 2 });
  const filtersAfter = (...actions: readonly Action[]) =>
    after(answer(offered), ...actions).byStack[S].refine.filters;
  const chosen = add('percentageDiscount=30');
  expect(filtersAfter(chosen, answer(left))).toEqual([filter('percentageDiscount', { '10': 4, '30': 2 })]);
  expect(offered.options[0].isActive).toBe(true);
  expect(filtersAfter(answer(left))).toEqual([left]);
  expect(filtersAfter(answer())).toEqual([]);
  expect(filtersAfter(nothingLeft)).toEqual([]);
});

test('a failed search keeps what was found and speaks until the next try', () => {
  const found = after(answer(priceRange(1, 2)));
  const failed = after(answer(priceRange(1, 2)), A.refineSearch(S), A.refineSearchFailure('no', S));
  expect(failed.byStack[S]).toEqual({ ...found.byStack[S], error: { refine: 'no' } });
  const retried = searchReducer(failed, A.refineSearch(S)).byStack[S];
  expect(retried).toEqual({ ...found.byStack[S], loaders: { refine: true } });
});

test('a reset makes a fresh stack, also where there was none; a sign-out resets none', () => {
  const state = after(add('color=Red'), add('color=Red', 'Home'));
  expect(searchReducer(state, CommonActions.resetUserState())).toBe(state);
  const reset = [S, 'Basket'].map(CommonActions.resetSearchStackState).reduce(searchReducer, state);
  expect(reset.byStack).toEqual({
    [S]: initialStackSearchState,
    Basket: initialStackSearchState,
    Home: state.byStack.Home,
  });
});
