import { ConfigHelper } from '#/config/ConfigHelper';
import { DefaultRecommendationEngine } from './DefaultRecommendationEngine';
import { MonetateService } from './monetate/MonetateService';
import { StrandsService } from './strands/StrandsService';

let engine = new DefaultRecommendationEngine();
let didInitialize = false;

/** Holds the recommendation engine that serves the build's home region. */
export const RecommendationsService = {
  get engine(): DefaultRecommendationEngine {
    return engine;
  },
  get didInitialize(): boolean {
    return didInitialize;
  },
  /** Call it once the configuration is there: the engine takes its own from it. */
  async initializeEngine(): Promise<void> {
    engine = ConfigHelper.getRegion().toLowerCase() === 'in' ? new StrandsService() : new MonetateService();
    didInitialize = true;
    engine.initialize();
    await engine.getUserId();
  },
};
