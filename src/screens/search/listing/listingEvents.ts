import { AnalyticsActions } from '#/events/AnalyticsActions';
import { GAActions } from '#/events/GAActions';
import { GAEvents } from '#/events/GAEvents';
import { PageTypeEvents } from '#/features/recommendations/PageTypeEvents';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';
import type { FacetSelection } from '#/features/search/FacetSelection';
import type { AlgoliaABTestData } from '#/features/search/models/AlgoliaABTestData';
import { PlatformUtils } from '#/utils/PlatformUtils';

const tracked = (event: string, eventAction: string, eventLabel: string) =>
  AnalyticsActions.trackEvent({ event, eventAction, eventLabel });
const counted = (eventName: string) => RecommendationActions.sendABTestEvent({ eventName });

const inlineFilters = 'PLP Filters';

/** What the listing and its refine screens report. */
export const listingEvents = {
  rankingTested: (test: AlgoliaABTestData) => tracked('Algolia Testing', test.abTestId, test.abTestVariantID),
  productTapped: () => counted(PageTypeEvents.PLP_PRODUCT_TAP),
  ratedProductTapped: () => counted(PageTypeEvents.PLP_PDP_View_Ratings),

  refineOpened: (times: number) => tracked(GAEvents.filters, GAActions.refine, String(times)),
  optionTicked: (option: string) => tracked(GAEvents.filters, GAActions.refine, option),
  sorted: ({ key, value }: FacetSelection) => tracked(GAEvents.filters, key, value),

  categoryPicked: (category: string) => tracked(GAEvents.filters, GAActions.categoryFilters, category),
  categoryPictureTapped: (category: string) =>
    tracked(GAEvents.visualNavigation, GAActions.navigationCLicked, category),

  inlineFilterChosen: ({ key, value }: FacetSelection) => tracked(inlineFilters, key, value),
  inlineFilterApplied: () =>
    counted(PlatformUtils.isIOS() ? 'Visual filter applied-iOS' : 'Visual filter applied Android'),
  allOptionsOpened: (facetKey: string) => tracked(inlineFilters, facetKey, 'view all'),
};
