/*
 * Defines the type strings of the search actions in two groups, one for the search and one for its
 * refining; `operationTypes` covers the operations that also report success or failure,
 * `actionTypes` the single steps.
 */
import { actionTypes, operationTypes } from '../actionTypes';

/**
 * Within a group, a later spread silently replaces an equal key.
 */
export const SearchActionTypes = {
  SEARCH: {
    ...actionTypes('Search/', 'UPDATE_SEARCH_CRITERIA', 'COPY_SEARCH_DATA', 'SET_SEARCH_QUERYID'),
    ...operationTypes('Search/', 'GET_SUBCATEGORY_INFORMATION'),
    ...actionTypes('Search/', 'RESET_SUBCATEGORY_INFORMATION'), // changes nothing
  },
  REFINE: {
    ...operationTypes('Search/', 'REFINE_SEARCH'),
    ...actionTypes('Search/', 'REFINE_INIT', 'APPLY_FILTERS', 'SET_ONLOAD_BEST_SELLER'),
    ...actionTypes('Search/', 'ADD_FILTER', 'ADD_MULTIPLE_FILTERS', 'REMOVE_FILTER'),
    ...actionTypes('Search/', 'CLEAR_FACET_FILTERS', 'CLEAR_ALL_FILTERS'),
    ...actionTypes('Search/', 'REFINE_CLEAR', 'RE_RENDER', 'FILTER_UNSELECTED'), // change nothing
  },
};
