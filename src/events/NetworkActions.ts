/*
 * Wraps a connectivity report, unchanged, in the one action type that tells of a network change.
 */
import type { ConnectivityReport } from '#/platform/device/connectivity';

export const NetworkActionActionTypes = { INTERNET_CHANGE: { CHANGE: 'network/CHANGE' } } as const;

export const NetworkActions = {
  networkChange: (report: ConnectivityReport) => ({
    type: NetworkActionActionTypes.INTERNET_CHANGE.CHANGE,
    payload: report,
  }),
};
