import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore } from 'react';

/**
 * Whether no other screen or tab covers this one. What stands on no screen at all is always in front.
 * Who has nothing open that would lie on the next screen passes false: it is then not drawn anew for being covered.
 */
export function useIsInFront(matters = true): boolean {
  const navigation = useContext(NavigationContext);
  const subscribe = useCallback(
    (changed: () => void) => {
      const stops = [navigation?.addListener('focus', changed), navigation?.addListener('blur', changed)];
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => !matters || (navigation?.isFocused() ?? true));
}
