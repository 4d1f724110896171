import { AnalyticsActions } from '#/events/AnalyticsActions';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';

const { trackScreenName } = AnalyticsActions;

/** What the screens of orders and reviews report. */
export const orderEvents = {
  historyOpened: () => ['MyAccount > Orders', 'Checking orders'].map((ga) => trackScreenName({ ga })),
  orderOpened(orderId: string) {
    const name = `MyAccount > Orders - ${orderId}`;
    return trackScreenName({ ga: name, cs: name });
  },
  codeAsked: () => trackScreenName({ ga: 'Phone Verification' }),
  reviewsOpened: () => trackScreenName({ ga: 'MyAccount > Reviews', cs: 'MyAccount > Review - ReviewList' }),
  reviewSaved: () => RecommendationActions.sendABTestEvent({ eventName: 'ratings_ReviewSaved' }),
};
