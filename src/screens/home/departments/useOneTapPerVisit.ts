import { useRef } from 'react';
import { useOnFocus } from '#/components/hooks/useOnFocus';

/** A handler that takes the first tap only, until the shopper comes back to the screen. */
export function useOneTapPerVisit<T>(onTap: (tapped: T) => void) {
  const isTaken = useRef(false);
  useOnFocus(() => {
    isTaken.current = false;
  });
  return (tapped: T): void => {
    if (isTaken.current) return;
    isTaken.current = true;
    onTap(tapped);
  };
}
