import { CommonActions } from '#/events/CommonActions';
import { startShop } from '#/testing/startShop';
import { logger } from '#/utils/logger';
import { AlgoliaService } from './AlgoliaService';
import type { Filter } from './Filter';
import { ListingStack } from './ListingStack';
import { SearchActions as A } from './SearchActions';
import { SearchSelector as S } from './SearchSelector';
import { SortOrder } from './SortOrder';

const black = { key: 'color.en', value: 'Black' };

async function openShop() {
  const shop = await startShop({ concept: 'vorn', isCustomer: false });
  const { dispatch, getState } = shop.store;
  return {
    ...shop,
    dispatch,
    getState,
    /** Opens a listing and asks for its filters. */
    open(routeKey: string, categoryId: string, stackName = 'Search') {
      const stack = ListingStack.nameOf(stackName, routeKey);
      for (const action of ListingStack.open(stack, stackName, { categoryId, facets: [] })) dispatch(action);
      dispatch(A.refineSearch(stack));
      return stack;
    },
    answered: (...stacks: string[]) =>
      shop.until((state) => stacks.every((stack) => !S.isRefining(state, stack))),
  };
}

afterEach(() => jest.restoreAllMocks());

test('two tabs refine at once, and each gets the answer to its last change', async () => {
  const { dispatch, getState, open, answered } = await openShop();
  const [women, men] = [open('1', 'women'), open('2', 'men', 'Home')];
  dispatch(A.addFilter(black, women));
  dispatch(A.refineSearch(women));
  await answered(women, men);

  const colors = S.getFilterForFacet(getState(), black.key, 'Refine', women) as Filter;
  expect(colors.activeOptionsString).toBe('Black');
  expect(S.getTotalHitsForRefine(getState(), women)).toBe(colors.getPriceByKey('Black'));
  expect(S.getTotalHitsForRefine(getState(), men)).toBeGreaterThan(0);
  expect(S.getFilterForFacet(getState(), 'sort', 'Refine', men)?.activeOptionsString).toBe('Relevance');

  const before = S.getFilters(getState(), 'Refine', men);
  dispatch(A.removeFilter(black, women));
  expect(S.getFilters(getState(), 'Refine', men)).toBe(before);
});

test('a listing that opens, closes and is answered late leaves the one beneath it alone', async () => {
  const { dispatch, getState, open, answered } = await openShop();
  const beneath = open('1', 'women');
  dispatch(A.addMultipleFilters([black], beneath));
  await answered(beneath);
  const before = getState().search.byStack[beneath];

  const search = jest.spyOn(AlgoliaService, 'getSearchResults');
  const above = open('2', 'men');
  dispatch(CommonActions.resetSearchStackState(above));
  dispatch(CommonActions.resetSearchStackState('Search'));
  await search.mock.results[0].value;
  expect(getState().search.byStack[beneath]).toBe(before);
  expect(S.getFilters(getState(), 'Refine', above)).toEqual([]);
});

test('a picked category opens with the filters of its opener, whatever criteria come along', async () => {
  const { dispatch, getState, open } = await openShop();
  const opener = open('1', 'women');
  dispatch(A.addMultipleFilters([black], opener));
  const picked = `${opener}-women-tops`;
  const tops = { key: 'categoryFacetValue.en', value: 'women-tops' };
  for (const action of [A.copySearchData(opener, picked), A.addFilter(tops, picked), A.applyFilter(picked)])
    dispatch(action);
  const listing = open('2', 'men', picked);
  expect(S.getSearchCriteria(getState(), listing)?.categoryId).toBe('women');
  expect(S.getSearchActiveFilters(getState(), listing)).toEqual([black, tops]);
  expect(S.getSearchActiveFilters(getState(), opener)).toEqual([black]);
});

test('the results have another key as soon as the applied filters differ, and only then', async () => {
  const { dispatch, getState, open } = await openShop();
  const stack = open('1', 'women');
  const keyAfter = (...actions: { type: string }[]) => {
    for (const action of actions) dispatch(action);
    return S.getResultsKey(getState(), stack);
  };
  const unfiltered = keyAfter();
  expect(keyAfter(A.addFilter(black, stack))).toBe(unfiltered);
  expect(keyAfter(A.applyFilter(stack))).not.toBe(unfiltered);
  expect(keyAfter(A.refineInit(stack), A.removeFilter(black, stack))).toBe(unfiltered);
});

test('what a link asked for without a chip outlasts the filters, and comes back when its replacement goes', async () => {
  const { dispatch, getState } = await openShop();
  const sale = { key: 'percentageDiscount', value: 'percentageDiscount:30 to 100' };
  const half = { key: 'percentageDiscount', value: 'percentageDiscount >= 50' };
  const [cheap, dear] = [SortOrder.PriceLowToHigh, SortOrder.PriceHighToLow].map((value) => ({
    key: 'sort',
    value,
  }));
  for (const action of ListingStack.open('1', 'Search', { facets: [sale, cheap, black] })) dispatch(action);
  const after = (...actions: { type: string }[]) => {
    for (const action of actions) dispatch(action);
    const chosen = S.getSearchActiveFilters(getState(), '1');
    return [chosen, chosen.filter((facet) => S.isClearable(getState(), '1', facet))];
  };
  expect(after()).toEqual([[sale, cheap, black], [black]]);
  expect(after(A.clearAllFilters('1'))).toEqual([[sale, cheap], []]);
  const replaced = [half, dear];
  expect(after(...replaced.map((facet) => A.addFilter(facet, '1')), A.applyFilter('1'))).toEqual([
    replaced,
    replaced,
  ]);
  expect(after(A.removeFilter(half, '1'))).toEqual([[dear, sale], [dear]]);
});

test('categories stand by the alphabet until their order is known', async () => {
  const { dispatch, getState, open, answered, until } = await openShop();
  const stack = open('1', 'women');
  const first = () =>
    S.getFilterForFacet(getState(), 'categoryFacetValue.en', 'Category', stack)?.options[0].title;
  await answered(stack);
  expect(first()).toBe('Abayas');
  dispatch(A.getSubCategoryInformation(stack));
  await until((state) => S.getSubCategoryInformation(state, stack));
  expect(first()).toBe('Dresses');
});

test('a failed refine search ends the wait and says why', async () => {
  const { getState, sandbox, open, answered } = await openShop();
  jest.spyOn(logger, 'error').mockImplementation(() => {});
  await sandbox.answer({ path: '/queries', status: 503 });
  const stack = open('1', 'women');
  await answered(stack);
  expect(S.hasRefineError(getState(), stack)).not.toBe('');
});
