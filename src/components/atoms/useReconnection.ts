import { useEffect, useState } from 'react';
import { watchConnectivity } from '#/platform/device/connectivity';

/** How often the phone has come back online. Counted from the start: the line may be back before a failure is known. */
let returns = 0;
/** Only what is missing is told. */
const missing = new Set<() => void>();

let wasOnline = true;
watchConnectivity(({ isConnected }) => {
  if (isConnected && !wasOnline) {
    returns += 1;
    for (const askAgain of missing) askAgain();
  }
  wasOnline = isConnected;
});

/** Grows when something is missing and the phone has come back online since it was asked for: time to ask again. */
export function useReconnection(isMissing: boolean): number {
  const [used, setUsed] = useState(returns);
  useEffect(() => {
    if (!isMissing) return;
    const askAgain = () => setUsed(returns);
    askAgain();
    missing.add(askAgain);
    return () => {
      missing.delete(askAgain);
    };
  }, [isMissing]);
  return used;
}
