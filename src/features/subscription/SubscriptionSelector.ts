import { selectModel } from '../modelSelector';
import { Subscription } from './models/Subscription';
import type { SubscriptionState } from './SubscriptionState';

interface WithSubscription {
  readonly subscription: SubscriptionState;
}

/** Reads the `subscription` slice. Screens take the model through `useModel`. */
export const SubscriptionSelector = {
  getSubscription: selectModel(
    Subscription,
    ({ subscription }: WithSubscription) => subscription.subscription,
  ),
  getSubscriptionLoading: ({ subscription }: WithSubscription) => subscription.loaders.subscription,
  getSubscriptionError: ({ subscription }: WithSubscription) => subscription.error.subscription,
};
