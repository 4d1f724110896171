import { useRef } from 'react';

const wait = 100;

/** One wait for each mounted button, redrawn or not: quick taps make one call, the last tap's. */
export function useDebouncedPress(onPress: () => void): () => void {
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);
  return () => {
    clearTimeout(waiting.current);
    waiting.current = setTimeout(onPress, wait);
  };
}
