import { useCallback, useState } from 'react';
import { useIsInFront } from './useIsInFront';

/** Whether a sheet or dialog is open. It closes when its screen is covered, or it would lie on the next one. */
export function useSheet() {
  const [isOpen, setOpen] = useState(false);
  const isInFront = useIsInFront(isOpen);
  if (isOpen && !isInFront) setOpen(false);
  return {
    isOpen,
    open: useCallback(() => setOpen(true), []),
    close: useCallback(() => setOpen(false), []),
  };
}
