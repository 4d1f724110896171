import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { NavigationService } from './NavigationService';
import type { NavigationParams } from './resolveNavigation';

/** What a screen does with the navigator: going by name, by the app's own rule. */
export interface AppNavigation {
  /** The stack that holds the screen: a tab's name for screens in a tab. */
  readonly stackId: string | undefined;
  navigate(name: string, params?: NavigationParams): void;
  push(name: string, params?: NavigationParams): void;
  replace(name: string, params?: NavigationParams): void;
  canGoBack(): boolean;
  goBack(): void;
  popToTop(): void;
  isFocused(): boolean;
  /** Calls on every return to the screen; the first showing counts too. Gives what ends it. */
  onFocus(listener: () => void): () => void;
  onBlur(listener: () => void): () => void;
}

export interface ScreenProps<P extends object = Record<string, unknown>> {
  readonly navigation: AppNavigation;
  readonly route: { readonly name: string; readonly params: Partial<P> };
}

type LibraryNavigation = NavigationProp<ParamListBase> & { popToTop?(): void };

export const toAppNavigation = (navigation: LibraryNavigation): AppNavigation => ({
  stackId: navigation.getId(),
  navigate: (name, params) => NavigationService.go({ kind: 'navigate', name, params }),
  push: (name, params) => NavigationService.go({ kind: 'push', name, params }),
  replace: (name, params) => NavigationService.go({ kind: 'replace', name, params }),
  canGoBack: () => navigation.canGoBack(),
  goBack: () => {
    if (navigation.canGoBack()) navigation.goBack();
  },
  popToTop: () => navigation.popToTop?.(),
  isFocused: () => navigation.isFocused(),
  onFocus: (listener) => navigation.addListener('focus', listener),
  onBlur: (listener) => navigation.addListener('blur', listener),
});

/** For components below a screen. */
export function useAppNavigation(): AppNavigation {
  const navigation = useNavigation<LibraryNavigation>();
  return useMemo(() => toAppNavigation(navigation), [navigation]);
}
