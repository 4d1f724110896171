import type { JsonRecord } from '#/utils/ObjectMapper';

/** The last answer outlives a sign-out: the next visit shows it until the new one is there. */
export interface StoreLocatorState {
  readonly location: JsonRecord | null;
  readonly loaders: { readonly location: boolean };
  readonly error: { readonly location: string };
}

export const initialStoreLocatorState: StoreLocatorState = {
  location: null,
  loaders: { location: false },
  error: { location: '' },
};
