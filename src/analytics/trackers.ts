import { ConfigHelper } from '#/config/ConfigHelper';
import { RecommendationsService } from '#/features/recommendations/RecommendationsService';
import { AlgoliaAnalyticsService } from './AlgoliaAnalyticsService';
import type { AnalyticsTracker } from './AnalyticsTracker';
import { BranchService } from './attribution/BranchService';
import { ContentSquareAnalyticsService } from './ContentSquareAnalyticsService';
import { FacebookAnalyticsService } from './FacebookAnalyticsService';
import { FirebaseAnalyticsService } from './FirebaseAnalyticsService';
import { MoengageTracker } from './marketing/MoengageTracker';
import { PostHogService } from './productAnalytics/PostHogService';
import { GoogleTagManagerService } from './tagManager/GoogleTagManagerService';
import { PerformanceReportingService } from './timing/PerformanceReportingService';

// These two are also told of campaigns and of experiments, past the list.
export { ContentSquareAnalyticsService, GoogleTagManagerService };

/** The engine is chosen anew once the country is known, and only that one has its configuration. */
const recommendationEngine: AnalyticsTracker = {
  initialize: () => RecommendationsService.initializeEngine(),
  didInitializeSuccessfully: () => RecommendationsService.didInitialize,
  trackEvent: async (event) => RecommendationsService.engine.trackEvent(event),
};

/** Who receives the app's events under the present configuration, in this order. */
export const listedTrackers = (): AnalyticsTracker[] =>
  [
    ConfigHelper.isPostHogModuleEnabled() && PostHogService,
    GoogleTagManagerService,
    ConfigHelper.getBranchConfig().isEnabled && BranchService,
    recommendationEngine,
    FirebaseAnalyticsService,
    FacebookAnalyticsService,
    ConfigHelper.getMoengageConfig().isEnabled && MoengageTracker,
    ConfigHelper.isContentSquareEnabled() && ContentSquareAnalyticsService,
    AlgoliaAnalyticsService,
    PerformanceReportingService,
  ].filter((listed) => listed !== false);
