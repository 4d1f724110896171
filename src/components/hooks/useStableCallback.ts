import { useCallback, useLayoutEffect, useRef } from 'react';

/** A callback that keeps its identity and always does what the latest draw meant: for rows that are `memo`. */
export function useStableCallback<A extends readonly unknown[], R>(callback: (...args: A) => R) {
  const latest = useRef(callback);
  useLayoutEffect(() => {
    latest.current = callback;
  });
  return useCallback((...args: A) => latest.current(...args), []);
}
