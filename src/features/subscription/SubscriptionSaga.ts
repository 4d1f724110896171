import { CommonService } from '#/api/CommonService';
import { ConfigHelper } from '#/config/ConfigHelper';
import { CustomerRepository } from '../customer/CustomerRepository';
import { every, latest, read, run, shopperRequest, tell, watcher } from '../workflow';
import { SubscriptionActions as A } from './SubscriptionActions';
import { SubscriptionSelector } from './SubscriptionSelector';

const call = async () => ({
  pathParams: await CommonService.getBasePathParams(),
  params: { appId: ConfigHelper.getAppId() },
});

export const watchSubscriptions = watcher(
  latest(
    A.fetchSubscriptions,
    shopperRequest(
      async () => CustomerRepository.getSubscriptions(await call()),
      (subscription) => [A.fetchSubscriptionsSuccess(subscription)],
      ({ message }) => [A.fetchSubscriptionsFailure(message)],
    ),
  ),
  latest(
    A.updateSubscriptions,
    shopperRequest(
      async ({ communications }) => {
        const request = await call();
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
