import { useCallback, useEffect, useState } from 'react';

/** Counts from one less than the seconds it is started with down to 0; `secondsLeft` is missing before and after. */
export function useCountdown() {
  const [end, setEnd] = useState(0);
  const [secondsLeft, setSecondsLeft] = useState<number>();

  useEffect(() => {
    // By the clock: timers stand still while the shopper reads the text message in another app.
    const tick = () => {
      const left = Math.round((end - Date.now()) / 1000) - 1;
      setSecondsLeft(left < 0 ? undefined : left);
      if (left < 0) clearInterval(timer);
    };
    const timer = setInterval(tick, 1000);
    tick();
    return () => clearInterval(timer);
  }, [end]);

  return { secondsLeft, start: useCallback((seconds: number) => setEnd(Date.now() + seconds * 1000), []) };
}
