import { CommonActions } from '#/events/CommonActions';
import { Concept } from '#/models/Concept';
import { ConceptSubscription, Subscription } from './models/Subscription';
import { SubscriptionActions as A } from './SubscriptionActions';
import { subscriptionReducer } from './SubscriptionReducer';
import { SubscriptionSelector } from './SubscriptionSelector';
import { initialSubscriptionState as initial } from './SubscriptionState';

test('choices outlive a failure, but not a sign-out', () => {
  const concept = new Concept('NIMBRA', '', '', 'nimbraNews');
  const conceptSubscriptions = [new ConceptSubscription({ isSelected: true, concept })];
  const subscription = [
    A.fetchSubscriptionsSuccess(new Subscription({ conceptSubscriptions })),
    A.fetchSubscriptions(),
    A.fetchSubscriptionsFailure('no'),
  ].reduce(subscriptionReducer, initial);
  expect(subscription).toMatchObject({ loaders: initial.loaders, error: { subscription: 'no' } });
  const [brand] = SubscriptionSelector.getSubscription({ subscription })?.conceptSubscriptions ?? [];
  expect(brand?.subscriptionPayload).toEqual({ isSelected: true, subscriptionColumnName: 'nimbraNews' });
  expect(subscriptionReducer(subscription, CommonActions.resetUserState())).toEqual(initial);
});
