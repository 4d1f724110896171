import { useCallback, useEffect, useRef } from 'react';

/** Tells work that outlasts its screen whether that is still there, in front or covered. */
export function useIsOpen(): () => boolean {
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return useCallback(() => isOpen.current, []);
}
