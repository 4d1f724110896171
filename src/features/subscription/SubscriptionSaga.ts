import { siteCall } from '#/api/commerceCall';
import { CustomerRepository } from '../customer/CustomerRepository';
import { every, latest, read, run, shopperRequest, tell, watcher } from '../workflow';
import { SubscriptionActions as A } from './SubscriptionActions';
import { SubscriptionSelector } from './SubscriptionSelector';

export const watchSubscriptions = watcher(
  latest(
    A.fetchSubscriptions,
    shopperRequest(
      async () => CustomerRepository.getSubscriptions(await siteCall()),
      (subscription) => [A.fetchSubscriptionsSuccess(subscription)],
      ({ message }) => [A.fetchSubscriptionsFailure(message)],
    ),
  ),
  latest(
    A.updateSubscriptions,
    shopperRequest(
      async ({ communications }) => {
        const request = await siteCall();
        const data = { communications, language: request.pathParams.language };
        return CustomerRepository.updateSubscriptions({ ...request, data });
      },
      ({ subscriptionResult }, { onCallback }) => [
        tell(onCallback, { status: subscriptionResult === true, message: '' }),
      ],
      ({ message }, { onCallback }) => [tell(onCallback, { status: false, message })],
    ),
  ),
  every(A.toggleConceptSubscription, function* (tapped) {
    const copy = yield* read(SubscriptionSelector.getSubscription);
    if (!copy || !tapped) return;
    for (const brand of copy.conceptSubscriptions)
      if (brand.conceptCode === tapped.conceptCode) brand.isSelected = !tapped.isSelected;
    yield* run([A.fetchSubscriptionsSuccess(copy)]);
  }),
);
