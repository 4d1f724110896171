/*
 * Maps a list of recommended products with its request id, and builds on StrandsEventResponse for
 * the code and description of the outcome.
 */
import { many, model, required, text } from '#/utils/model';
import { Recommendation } from './Recommendation';
import { StrandsEventResponse } from './StrandsEventResponse';

export class StrandsRecommendationsResponse extends model(
  'StrandsRecommendationsResponse',
  {
    reqId: required(text('reqId')),
    tpl: required(text('tpl')),
    recommendations: required(many(() => Recommendation, 'recommendations')),
  },
  StrandsEventResponse,
) {}
