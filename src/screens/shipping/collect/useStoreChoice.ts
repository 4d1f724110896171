import { useState } from 'react';
import type { StoreModel } from '#/models/StoreModel';
import { indexOfStore } from './storeListRules';

/** Which store is in focus on the map, at first the customer's own, and which one is selected. */
export function useStoreChoice(stores: readonly StoreModel[], firstCode?: string) {
  const [state, setState] = useState(() => ({
    activeIndex: Math.max(
      firstCode ? indexOfStore(stores, firstCode) : stores.findIndex(({ isDefault }) => isDefault),
      0,
    ),
    selectedCode: firstCode,
    isDefaultStore: true,
    /** Counts the selections, each of which brings its card into focus. */
    turn: 0,
  }));
  const change = (next: Partial<typeof state>) => setState((now) => ({ ...now, ...next }));
  return {
    ...state,
    activeIndex: Math.min(state.activeIndex, stores.length - 1),
    selected: stores[indexOfStore(stores, state.selectedCode)] as StoreModel | undefined,
    focus: (activeIndex: number) => change({ activeIndex }),
    select(selectedCode: string): void {
      const activeIndex = indexOfStore(stores, selectedCode);
      if (activeIndex >= 0)
        setState(({ turn }) => ({ activeIndex, selectedCode, isDefaultStore: true, turn: turn + 1 }));
    },
    clear: () => change({ selectedCode: undefined }),
    toggleDefault: () => change({ isDefaultStore: !state.isDefaultStore }),
  };
}

export type StoreChoice = ReturnType<typeof useStoreChoice>;
