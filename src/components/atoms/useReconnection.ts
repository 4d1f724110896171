import { useEffect, useMemo, useState } from 'react';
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

/** How long after a failure it is asked again, in milliseconds: a weak line loses much, but never counts as offline. */
const pauses = [3000, 15_000, 60_000];

/**
 * `attempt` grows when it is time to ask again for what is missing; what is being asked for is not missing. `wait`
 * changes with `what` it is, and when the phone has come back online since: then all pauses are left again.
 */
export function useReconnection(isMissing: boolean, what?: unknown): { attempt: number; wait: object } {
  const [used, setUsed] = useState(returns);
  const [repeats, setRepeats] = useState(0);
  const wait = useMemo(() => ({ what, used, left: [...pauses] }), [what, used]);
  useEffect(() => {
    if (!isMissing) return;
    const askAgain = () => setUsed(returns);
    askAgain();
    missing.add(askAgain);
    const [pause] = wait.left;
    const repeat = () => {
      wait.left.shift();
      setRepeats((before) => before + 1);
    };
    const timer = pause && setTimeout(repeat, pause);
    return () => {
      missing.delete(askAgain);
      clearTimeout(timer);
    };
  }, [isMissing, wait]);
  return { attempt: used + repeats, wait };
}
