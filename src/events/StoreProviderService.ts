/*
 * Keeps one store in module state; `getStore` gives undefined until `init` has run.
 */
import type { Store } from 'redux';

interface WithNetwork {
  readonly network: { readonly isConnected: boolean };
}

let store: Store | undefined;

/** The one store, for code that is no screen. */
export const StoreProviderService = {
  init(create: () => Store): void {
    store = create();
  },
  getStore: (): Store | undefined => store,
  // Without a store the answer is true.
  isNetworkConnected: (): boolean => {
    const state: WithNetwork | undefined = store?.getState();
    return state?.network.isConnected ?? true;
  },
};
