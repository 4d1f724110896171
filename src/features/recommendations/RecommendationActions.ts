import type { CMSProductRail } from '#/models/CMSProductRail';
import { prepared, withPayload } from '../actionCreators';
import { RecommendationActionTypes as T } from './RecommendationActionTypes';

export const RecommendationActions = {
  sendRecommendationClickEvent: withPayload<{ readonly name: string }>(T.RECOMMENDATIONS_CLICK_EVENT),
  getYouMayAlsoLikeProductsForHome: prepared(
    T.RECOMMENDATIONS_YOU_MAY_ALSO_LIKE_HOME_FETCH,
    (products: readonly CMSProductRail[] = []) => products,
  ),
};
