import { DefaultRecommendationEngine } from './DefaultRecommendationEngine';

/** The rails service, for India. It is not asked yet: every answer is the default one. */
export class StrandsService extends DefaultRecommendationEngine {}
