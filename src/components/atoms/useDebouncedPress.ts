import { useRef } from 'react';

/** One wait for each mounted button, redrawn or not: quick taps make one call, the last tap's. */
export function useDebouncedPress(onPress: () => void, wait = 100): () => void {
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);
  return () => {
    clearTimeout(waiting.current);
    waiting.current = setTimeout(onPress, wait);
  };
}
