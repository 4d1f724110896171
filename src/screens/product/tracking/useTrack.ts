import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import type { Report } from './productEvents';

/** Sends one of `productEvents`. It keeps its identity. */
export function useTrack(): (report: Report) => void {
  const dispatch = useDispatch();
  return useCallback(
    (report) => {
      for (const action of report) if (action) dispatch(action);
    },
    [dispatch],
  );
}
