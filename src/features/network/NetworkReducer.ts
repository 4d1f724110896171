/*
 * Keeps the latest connectivity report in the store, with its connected flag copied beside it.
 */
import { NetworkActionActionTypes, type NetworkActions } from '#/events/NetworkActions';
import type { ConnectivityReport } from '#/platform/device/connectivity';

export interface NetworkState {
  /** True until a report says otherwise. */
  readonly isConnected: boolean;
  /**
   * Absent until the first report arrives.
   */
  readonly network?: ConnectivityReport;
}

export const initialNetworkState: NetworkState = { isConnected: true };

export function networkReducer(
  state: NetworkState = initialNetworkState,
  action: ReturnType<typeof NetworkActions.networkChange> | { readonly type: string },
): NetworkState {
  // The `in` check narrows the union to the action with a payload; others get the same state
  // object back.
  return action.type === NetworkActionActionTypes.INTERNET_CHANGE.CHANGE && 'payload' in action
    ? { isConnected: action.payload.isConnected, network: action.payload }
    : state;
}
