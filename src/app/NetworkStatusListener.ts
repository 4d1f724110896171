import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { NetworkActions } from '#/events/NetworkActions';
import { watchAppState } from '#/platform/device/appState';
import {
  type ConnectivityReport,
  currentConnectivity,
  watchConnectivity,
} from '#/platform/device/connectivity';

/** Keeps the `network` slice in step with the phone. */
export function NetworkStatusListener() {
  const dispatch = useDispatch();
  useEffect(() => {
    const report = (connectivity: ConnectivityReport) => dispatch(NetworkActions.networkChange(connectivity));
    const stopReports = watchConnectivity(report);
    const stopStates = watchAppState((state) => {
      if (state === 'active') currentConnectivity().then(report, () => undefined);
    });
    return () => {
      stopReports();
      stopStates();
    };
  }, [dispatch]);
  return null;
}
