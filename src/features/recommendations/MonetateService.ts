import { DefaultRecommendationEngine } from './DefaultRecommendationEngine';

/** The experience service, for every region but India. It is not asked yet: every answer is the default one. */
export class MonetateService extends DefaultRecommendationEngine {}
