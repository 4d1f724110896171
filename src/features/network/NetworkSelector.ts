/*
 * Reads the connected flag, which is true before the first report.
 */
import type { NetworkState } from './NetworkReducer';

export const NetworkSelector = {
  getIsHaveInternetConnected: (state: { readonly network: NetworkState }): boolean =>
    state.network.isConnected,
};
