import { siteCall } from '#/api/commerceCall';
import { CustomerRepository } from '../customer/CustomerRepository';
import { ShopperTurns } from '../ShopperTurns';
import { every, latest, read, run, shopperRequest, tell, watcher } from '../workflow';
import { SubscriptionActions as A } from './SubscriptionActions';
import { SubscriptionSelector } from './SubscriptionSelector';

const turns = new ShopperTurns();

export const watchSubscriptions = watcher(
  latest(
    A.fetchSubscriptions,
    shopperRequest(
      () => turns.read(async () => CustomerRepository.getSubscriptions(await siteCall())),
      (subscription) => [A.fetchSubscriptionsSuccess(subscription)],
      ({ message }) => [A.fetchSubscriptionsFailure(message)],
    ),
  ),
  every(
    A.updateSubscriptions,
    shopperRequest(
      ({ communications }) =>
        turns.run(async () => {
          const request = await siteCall();
          const data = { communications, language: request.pathParams.language };
          return CustomerRepository.updateSubscriptions({ ...request, data });
        }),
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
