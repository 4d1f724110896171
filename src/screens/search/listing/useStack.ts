import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore } from 'react';
import { useStore } from 'react-redux';
import type { SearchState } from '#/features/search/SearchState';

export interface WithSearch {
  readonly search: SearchState;
}

const behind = new Set<() => void>();

/** All together, once what lies over them is drawn. Not only at Back: an iPhone's swipe shows them earlier. */
function drawBehind(draw: () => void): void {
  if (behind.size === 0)
    requestAnimationFrame(() =>
      setTimeout(() => {
        const waiting = [...behind];
        behind.clear();
        for (const next of waiting) next();
      }),
    );
  behind.add(draw);
}

/** Reads one stack's search. A tick in a filter's list need not wait until the covered screens have followed it. */
export function useStack<T>(stack: string, select: (state: WithSearch, stack: string) => T): T {
  const store = useStore<WithSearch>();
  const navigation = useContext(NavigationContext);
  const subscribe = useCallback(
    (draw: () => void) => {
      const stop = store.subscribe(() => (navigation?.isFocused() === false ? drawBehind(draw) : draw()));
      return () => {
        stop();
        behind.delete(draw);
      };
    },
    [store, navigation],
  );
  return useSyncExternalStore(subscribe, () => select(store.getState(), stack));
}
