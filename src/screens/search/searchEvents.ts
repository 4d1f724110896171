import { ConfigHelper } from '#/config/ConfigHelper';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { CS } from '#/events/CS';
import { GA } from '#/events/GA';
import { GAActions } from '#/events/GAActions';
import { GAEvents } from '#/events/GAEvents';
import { GALabel } from '#/events/GALabel';
import type { SearchVariant } from './landing/suggestions/searchVariant';

const tracked = (event: string, eventAction: string, eventLabel: string) =>
  AnalyticsActions.trackEvent({ event, eventAction, eventLabel });

const groups = { A: GAActions.QUERY_ONLY, B: GAActions.QUERY_AND_CATEGORY, control: GAActions.CONTROL };
const inGroup = (variant: SearchVariant, label: string) =>
  tracked(GAEvents.SEARCH_SUGGESTIONS, groups[variant], label);

/** What the search screen and the no-results page report. */
export const searchEvents = {
  screen: () => AnalyticsActions.trackScreenName({ cs: CS.search }),
  resultsScreen: () => AnalyticsActions.trackScreenName({ ga: GA.searchResults, cs: CS.productSearchScreen }),
  fieldFocused: (variant: SearchVariant) => inGroup(variant, GALabel.SEARCH_CLICKED),
  redirected: (text: string) => tracked(GAEvents.queryRedirect, GAActions.redirectedKeyword, text),
  submitted: (text: string) => tracked(ConfigHelper.getCategoryName(), GAActions.searchBarClicked, text),
  queryPicked: (variant: 'A' | 'B') => inGroup(variant, GALabel.QUERY_SUGGESTION),
  categoryPicked: (variant: SearchVariant) =>
    inGroup(variant === 'B' ? 'B' : 'control', GALabel.CATEGORY_SUGGESTION),
  productPicked: () => inGroup('control', GALabel.PRODUCT_SUGGESTION),

  nothingFound: (text: string) => tracked(GAEvents.emptySearch, GAActions.searchNoResults, text),
  wayOutTaken: (label: string) => tracked(GAEvents.emptySearch, GAActions.clicked, label),
};
