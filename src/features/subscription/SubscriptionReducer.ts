import { CommonActionTypes } from '#/events/CommonActions';
import { slice } from '../slice';
import { SubscriptionActions as A } from './SubscriptionActions';
import { initialSubscriptionState } from './SubscriptionState';

const { stores, resets, on, operation, reducer } = slice(initialSubscriptionState);

export const subscriptionReducer = reducer([
  operation(
    'subscription',
    A.fetchSubscriptions,
    A.fetchSubscriptionsSuccess,
    A.fetchSubscriptionsFailure,
    stores('subscription'),
  ),
  on(CommonActionTypes.RESET_USER_STATE, resets),
]);
