import { call, race, take } from 'redux-saga/effects';
import { CommonActionTypes } from '#/events/CommonActions';
import type { Action, ActionCreator } from '../actionCreators';
import { Pages } from '../recommendations/Pages';
import { RecommendationActions } from '../recommendations/RecommendationActions';
import { every, type Handler, read, request, watcher } from '../workflow';
import { AlgoliaService } from './AlgoliaService';
import { SearchActions as A } from './SearchActions';
import type { SearchRequest } from './SearchRequest';
import { SearchSelector } from './SearchSelector';

type State = Parameters<typeof SearchSelector.getSearchCriteria>[0];

/**
 * Asks for the stack's search with one of its two lists of filters. Only a newer request for the same stack, or
 * its reset, makes the answer worthless: other tabs wait for their own.
 */
const latestOfStack = (
  kind: ActionCreator<string>,
  filtersOf: typeof SearchSelector.getRefineActiveFilters,
  handler: Handler<{ readonly search: SearchRequest; readonly stack: string }>,
) =>
  every(kind, function* (stack) {
    const criteria = yield* read((state: State) => SearchSelector.getSearchCriteria(state, stack));
    if (!criteria) return;
    const facets = yield* read((state: State) => filtersOf(state, stack));
    // Facets and their counts are all that is wanted.
    const search = { query: criteria.query, categoryId: criteria.categoryId, facets, pageSize: 1 };
    const overtakes = ({ type, payload }: Action) =>
      payload === stack && (type === kind.type || type === CommonActionTypes.RESET_SEARCH_STACK_STATE);
    yield race([call(handler, { search, stack }), take(overtakes)]);
  });

export const watchSearch = watcher(
  latestOfStack(
    A.refineSearch,
    SearchSelector.getRefineActiveFilters,
    request(
      ({ search }) => AlgoliaService.getSearchResults(search),
      (answer, { stack }) => [
        A.refineSearchSuccess(answer, stack),
        RecommendationActions.showFiltersInPLP({ pageType: Pages.Search }),
      ],
      ({ message }, { stack }) => [A.refineSearchFailure(message, stack)],
    ),
  ),
  latestOfStack(
    A.getSubCategoryInformation,
    SearchSelector.getSearchActiveFilters,
    request(
      ({ search }) => AlgoliaService.getSubCategoryInformation(search),
      (orders, { stack }) => [A.getSubCategoryInformationSuccess(orders, stack)],
      // A listing's header waits for the order: it is told that there is none.
      ({ message }, { stack }) => [
        A.getSubCategoryInformationFailure(message, stack),
        A.getSubCategoryInformationSuccess({}, stack),
      ],
    ),
  ),
);
