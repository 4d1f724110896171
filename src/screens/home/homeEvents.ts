import { ConfigHelper } from '#/config/ConfigHelper';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { GAActions } from '#/events/GAActions';
import { GACustomDimensionKey } from '#/events/GACustomDimensionKey';
import { GACustomDimensionValue } from '#/events/GACustomDimensionValue';
import { GAEvents } from '#/events/GAEvents';

export type HeaderIcon = 'Velora' | 'notification';

const event = (category: string, eventAction: string, eventLabel: string) =>
  AnalyticsActions.trackEvent({ event: category, eventAction, eventLabel });
const ofStorefront = (action: string) => (label: string) =>
  event(ConfigHelper.getCategoryName(), action, label);

/** What the Home and Shop tabs and the screens below them report. */
export const homeEvents = {
  screen: (name: string) => AnalyticsActions.trackScreenName({ ga: name, cs: name }),
  tabShown: ofStorefront(GAActions.tabBarClicked),
  loginStatus: (isSignedIn: boolean) =>
    AnalyticsActions.setCustomDimension({
      key: GACustomDimensionKey.loginStatus,
      value: isSignedIn ? GACustomDimensionValue.loggedIn : GACustomDimensionValue.guest,
    }),

  headerIconsSeen: () =>
    ConfigHelper.isSearchHeaderEnabled()
      ? ['Velora', 'notification'].map(ofStorefront(GAActions.iconImpressionsHeader))
      : [],
  iconClicked: (icon: HeaderIcon) => ofStorefront(GAActions.iconClicked)(icon),
  menuClicked: (title: string) => event(GAEvents.navigation, GAActions.topNavClick, title),

  socialSeen: ofStorefront(GAActions.socialImpression),
  socialClicked: ofStorefront(GAActions.socialClicked),
  recommendationClicked: () => event(GAEvents.homePage, GAActions.recommendationClick, 'You May Also Like'),

  trackingAsked: () => event(GAEvents.aTTPrompt, GAActions.view, 'NA'),
  trackingAnswered: (isAllowed: boolean) =>
    event(GAEvents.aTTPrompt, GAActions.click, isAllowed ? 'Yes' : 'No'),
};
