import { ConfigHelper } from '#/config/ConfigHelper';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { GAActions } from '#/events/GAActions';
import { GACustomDimensionKey as Key } from '#/events/GACustomDimensionKey';
import { GACustomDimensionValue as Value } from '#/events/GACustomDimensionValue';
import { GAEvents } from '#/events/GAEvents';
import { GALabel } from '#/events/GALabel';
import type { Entries } from '#/features/cart/models/Entries';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';
import { StringUtils } from '#/utils/StringUtils';

export interface Shopper {
  readonly isUserLoggedIn: boolean;
  /** The sign-in was a step of this basket's checkout. */
  readonly isLoggedInFromCart: boolean;
}

const { trackScreenName, setCustomDimension } = AnalyticsActions;
const track = (event: string, eventAction: string, eventLabel: string) =>
  AnalyticsActions.trackEvent({ event, eventAction, eventLabel });
const experiment = (eventName: string) => RecommendationActions.sendABTestEvent({ eventName });

const dimensions = ({ isUserLoggedIn, isLoggedInFromCart }: Shopper) =>
  isUserLoggedIn
    ? [
        setCustomDimension({ key: Key.checkoutLoginStatus, value: Value.loggedIn }),
        setCustomDimension({
          key: Key.signInTouchpoint,
          value: isLoggedInFromCart ? Value.checkout : Value.nonCheckout,
        }),
      ]
    : [setCustomDimension({ key: Key.checkoutLoginStatus, value: Value.guest })];

/** What the basket reports: each gives the actions to dispatch, in their order. */
export const basketEvents = {
  opened: () => [trackScreenName({ ga: 'Cart', cs: 'Cart' })],
  shown: (shopper: Shopper) => [
    trackScreenName({ cs: 'Cart' }),
    track(ConfigHelper.getCategoryName(), GAActions.tabBarClicked, GALabel.basket),
    ...dimensions(shopper),
    track(GAEvents.cartLandingPage, GAActions.view, GALabel.na),
  ],

  quantityChanged: (name: string) => [track(GAEvents.cart, GAActions.quantityChange, name)],
  removed: (entry: Entries) => [
    AnalyticsActions.trackRemoveFromCart(entry),
    track(GAEvents.cart, GAActions.removeFromCart, entry.productName),
  ],
  promotionBrowsed: () => [experiment('Promotion_Exposure_Cart_BrowsePromotionClick')],
  promoFieldOpened: (shopper: Shopper) => [
    ...dimensions(shopper),
    track(GAEvents.cart, GAActions.clickAction, GALabel.promoUseItHere),
  ],

  proceeded: (shopper: Shopper) => [
    ...dimensions(shopper),
    track(GAEvents.cart, GAActions.clickAction, GALabel.proceedToCheckout),
    shopper.isUserLoggedIn
      ? RecommendationActions.sendCartPageCTCClickEvent()
      : trackScreenName({ ga: 'SignIn' }),
  ],

  recommendationOpened: () => [
    track(GAEvents.cartForGA, GAActions.recommendationClick, 'You May Also Like'),
    RecommendationActions.sendABTestEvent(
      StringUtils.getPlatformDependentEventName('rec_click_event_yml_cart'),
    ),
  ],
  boughtAgain: () => [experiment('Buy It again - CTR')],
  wishlistTabChosen: () => [experiment('BASKET_WISHLIST_TAB_CLICKED')],
};
