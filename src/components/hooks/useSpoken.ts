import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { announce } from '#/platform/device/announce';

/** Has a screen reader say what appears on the screen in front; phones, unlike browsers, pass over an alert. */
export function useSpoken(...texts: readonly (string | false | undefined)[]): void {
  const navigation = useContext(NavigationContext);
  const words = texts.filter(Boolean).join('\n');
  // biome-ignore lint/correctness/useExhaustiveDependencies: said when it appears, not when the screen comes back
  useEffect(() => {
    if (words && (navigation?.isFocused() ?? true)) announce(words);
  }, [words]);
}
