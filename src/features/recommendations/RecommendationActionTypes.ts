import { actionTypes } from '../actionTypes';

export const RecommendationActionTypes = actionTypes(
  'RECOMMENDATION/',
  'RECOMMENDATIONS_CLICK_EVENT',
  'RECOMMENDATIONS_YOU_MAY_ALSO_LIKE_HOME_FETCH',
);
