import { useCallback, useState } from 'react';
import { useOnFocus } from '#/components/hooks/useOnFocus';
import { RecentSearches } from './RecentSearches';

/** Read at every return: the search screen of the other tab writes the same list. */
export function useRecentSearches() {
  const [recentSearches, setStack] = useState<readonly string[]>([]);
  useOnFocus(() => void RecentSearches.read().then(setStack));
  return {
    recentSearches,
    addRecentSearch: (text: string) => RecentSearches.add(text).then(setStack),
    clearRecentSearches: useCallback(() => RecentSearches.clear().then(() => setStack([])), []),
  };
}
