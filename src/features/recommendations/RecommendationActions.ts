import { withPayload } from '../actionCreators';
import { RecommendationActionTypes } from './RecommendationActionTypes';

export const RecommendationActions = {
  sendRecommendationClickEvent: withPayload<{ readonly name: string }>(
    RecommendationActionTypes.RECOMMENDATIONS_CLICK_EVENT,
  ),
};
