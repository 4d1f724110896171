import { actionTypes } from '../actionTypes';

export const RecommendationActionTypes = actionTypes('RECOMMENDATION/', 'RECOMMENDATIONS_CLICK_EVENT');
