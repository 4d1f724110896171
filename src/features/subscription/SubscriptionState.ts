import type { JsonRecord } from '#/utils/ObjectMapper';

export interface SubscriptionState {
  readonly subscription: JsonRecord | null;
  readonly loaders: { readonly subscription: boolean };
  readonly error: { readonly subscription: string | null };
}

export const initialSubscriptionState: SubscriptionState = {
  subscription: null,
  loaders: { subscription: false },
  error: { subscription: null },
};
