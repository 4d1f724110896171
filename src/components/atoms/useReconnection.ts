import { useEffect, useState } from 'react';
import { watchConnectivity } from '#/platform/device/connectivity';

/** Grows whenever the phone comes back online while something is missing: time to ask for it again. */
export function useReconnection(isMissing: boolean): number {
  const [count, setCount] = useState(0);
  useEffect(() => {
    if (!isMissing) return;
    let wasOnline = true;
    return watchConnectivity(({ isConnected }) => {
      if (isConnected && !wasOnline) setCount((before) => before + 1);
      wasOnline = isConnected;
    });
  }, [isMissing]);
  return count;
}
