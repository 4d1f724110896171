import { useEffect, useState } from 'react';
import { watchConnectivity } from '#/platform/device/connectivity';

/** Grows when something is missing and the phone has come back online since it was asked for: time to ask again. */
export function useReconnection(isMissing: boolean): number {
  const [returns, setReturns] = useState(0);
  const [used, setUsed] = useState(0);
  // From the start: the line may be back before the failure is known.
  useEffect(() => {
    let wasOnline = true;
    return watchConnectivity(({ isConnected }) => {
      if (isConnected && !wasOnline) setReturns((before) => before + 1);
      wasOnline = isConnected;
    });
  }, []);
  useEffect(() => {
    if (isMissing) setUsed(returns);
  }, [isMissing, returns]);
  return used;
}
