import { bare, withError, withModel, withPayload } from '../actionCreators';
import type { Callback } from '../Outcome';
import type { ConceptSubscription, Subscription, SubscriptionChoice } from './models/Subscription';
import { SubscriptionActionTypes as Types } from './SubscriptionActionTypes';

interface SubscriptionUpdate {
  /** One for each brand. */
  readonly communications: readonly SubscriptionChoice[];
  readonly onCallback: Callback;
}

export const SubscriptionActions = {
  fetchSubscriptions: bare(Types.FETCH_SUBSCRIPTIONS),
  fetchSubscriptionsSuccess: withModel<Subscription>(Types.FETCH_SUBSCRIPTIONS_SUCCESS),
  fetchSubscriptionsFailure: withError(Types.FETCH_SUBSCRIPTIONS_FAILURE),
  /** Carries the brand as it was shown when it was tapped. */
  toggleConceptSubscription: withPayload<ConceptSubscription>(Types.TOGGLE_SUBSCRIPTION),
  updateSubscriptions: withPayload<SubscriptionUpdate>(Types.UPDATE_SUBSCRIPTIONS),
};
