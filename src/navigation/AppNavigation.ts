import { type NavigationProp, type ParamListBase, useNavigation, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { NavigationService } from './NavigationService';
import type { NavigationParams } from './resolveNavigation';

/** What a screen does with the navigator: going by name, by the app's own rule. */
export interface AppNavigation {
  /** The stack that holds the screen: a tab's name for screens in a tab. */
  readonly stackId: string | undefined;
  /** Returns to the screen if it is open; what is not handed to it stays as it was. */
  navigate(name: string, params?: NavigationParams): void;
  /** Shows something on the screen. One that is open begins anew, with these parameters alone. */
  open(name: string, params?: NavigationParams): void;
  push(name: string, params?: NavigationParams): void;
  /** In this screen's place, also while a modal covers it. */
  replace(name: string, params?: NavigationParams): void;
  /** Lays these over the screen's own parameters. */
  setParams(params: NavigationParams): void;
  canGoBack(): boolean;
  /** Closes this screen and those above it in its stack; nothing once it is closed. */
  goBack(): void;
  /** The same for the screen with this `route.key`. */
  goBackFrom(key: string): void;
  /** Closes this screen and those beneath it, so many in all. A modal that runs out of screens closes. */
  pop(count: number): void;
  popToTop(): void;
  isFocused(): boolean;
  /** Calls on every return to the screen; the first showing counts too. Gives what ends it. */
  onFocus(listener: () => void): () => void;
  onBlur(listener: () => void): () => void;
}

export interface ScreenProps<P extends object = Record<string, unknown>> {
  readonly navigation: AppNavigation;
  readonly route: { readonly key: string; readonly name: string; readonly params: Partial<P> };
}

export function toAppNavigation(navigation: NavigationProp<ParamListBase>, key: string): AppNavigation {
  const goBackFrom = (from: string) => NavigationService.move(from, { kind: 'close', count: 1 });
  /** A second tap finds the screen of the first one above its own. */
  const hasOpened = (name: string) => {
    const { routes } = navigation.getState();
    return routes.some((route, index) => route.key === key && routes[index + 1]?.name === name);
  };
  return {
    stackId: navigation.getId(),
    navigate: (name, params) => NavigationService.go({ kind: 'navigate', name, params }),
    open: (name, params) => {
      if (!hasOpened(name)) NavigationService.go({ kind: 'open', name, params });
    },
    push: (name, params) => {
      if (!hasOpened(name)) NavigationService.go({ kind: 'push', name, params });
    },
    replace: (name, params) => NavigationService.move(key, { kind: 'replace', name, params }),
    setParams: (params) => NavigationService.move(key, { kind: 'setParams', params }),
    canGoBack: () => navigation.canGoBack(),
    goBack: () => goBackFrom(key),
    goBackFrom,
    pop: (count) => NavigationService.move(key, { kind: 'close', count }),
    popToTop: () => NavigationService.move(key, { kind: 'popToTop' }),
    isFocused: () => navigation.isFocused(),
    onFocus: (listener) => navigation.addListener('focus', listener),
    onBlur: (listener) => navigation.addListener('blur', listener),
  };
}

/** For components below a screen. */
export function useAppNavigation(): AppNavigation {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { key } = useRoute();
  return useMemo(() => toAppNavigation(navigation, key), [navigation, key]);
}
