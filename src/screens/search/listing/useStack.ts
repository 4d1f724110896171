import { useSelector } from 'react-redux';
import type { SearchState } from '#/features/search/SearchState';

export interface WithSearch {
  readonly search: SearchState;
}

/** Reads one stack's search. */
export const useStack = <T>(stack: string, select: (state: WithSearch, stack: string) => T): T =>
  useSelector((state: WithSearch) => select(state, stack));
