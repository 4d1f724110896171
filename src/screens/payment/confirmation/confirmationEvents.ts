import { AnalyticsActions } from '#/events/AnalyticsActions';
import { GA } from '#/events/GA';
import { GAActions } from '#/events/GAActions';
import { GAEvents } from '#/events/GAEvents';
import { GALabel } from '#/events/GALabel';
import type { Cart } from '#/features/cart/models/Cart';
import type { Order } from '#/features/order/models/Order';
import { PageTypeEvents } from '#/features/recommendations/PageTypeEvents';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';
import { present } from '#/utils/present';
import { StringUtils } from '#/utils/StringUtils';
import { checkoutDimensions } from '../checkoutDimensions';

export interface Visit {
  readonly isLoggedIn: boolean;
  readonly isLoggedInFromCart?: boolean;
  /** The one that was paid. */
  readonly cart?: Cart;
}

const event = (name: string, eventAction: string, eventLabel: string) =>
  AnalyticsActions.trackEvent({ event: name, eventAction, eventLabel });
const screen = (name: string) => AnalyticsActions.trackScreenName({ ga: name, cs: name });

const described = (name: string, action: string, label: string) => (visit: Visit) => [
  ...checkoutDimensions({ ...visit, hasPaidWithPoints: visit.cart?.hasLoyaltyRedeemApplied }),
  event(name, action, label),
];

export const confirmationEvents = {
  productsOrdered: (order: Order | undefined) => (visit: Visit) =>
    present([
      screen(GA.thankYou),
      ...described(GAEvents.thankYouLandingPage, GAActions.view, GALabel.na)(visit),
      order && AnalyticsActions.trackPurchase({ order, appliedVouchers: visit.cart?.appliedVouchersInfo }),
    ]),
  giftCardOrdered: (visit: Visit) => [
    screen(GA.giftCardOrderConfirmationPage),
    ...described(GA.giftCardOrderConfirmationPage, GAActions.view, GALabel.na)(visit),
  ],
  loyaltyOpened: described(GAEvents.thankYou, GAActions.click, GALabel.linkCreateVeloraAccount),
  accountCreated: described(GAEvents.thankYou, GAActions.newAccountCreate, GALabel.success),
  codeSubmitted: described(GAEvents.phoneVerification, GAActions.actionSubmitOTPClick, GALabel.confirm),
  recommendationOpened: () => [
    event(GAEvents.thankYou, GAActions.recommendationClick, GALabel.youMayAlsoLike),
    RecommendationActions.sendABTestEvent(
      StringUtils.getPlatformDependentEventName(PageTypeEvents.YOU_MAY_LIKE_EVENT_THANKYOU_PAGE),
    ),
  ],
};
