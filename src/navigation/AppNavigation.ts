import { type NavigationProp, type ParamListBase, useNavigation, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { NavigationService } from './NavigationService';
import type { Handed, RouteName } from './ScreenParams';

/** What a screen does with the navigator: going by name, by the app's own rule. `Own` are its parameters. */
export interface AppNavigation<Own extends object = never> {
  /** The stack that holds the screen: a tab's name for screens in a tab. */
  readonly stackId: string | undefined;
  /** Returns to the nearest screen of this name, if one is open; what is not handed to it stays as it was. */
  navigate<Name extends RouteName>(name: Name, ...handed: Handed<Name>): void;
  /** Shows something above this screen. In another tab a screen that is open begins anew, with these parameters alone. */
  open<Name extends RouteName>(name: Name, ...handed: Handed<Name>): void;
  push<Name extends RouteName>(name: Name, ...handed: Handed<Name>): void;
  /** In this screen's place, also while a modal covers it. */
  replace<Name extends RouteName>(name: Name, ...handed: Handed<Name>): void;
  /** Lays these over the screen's own parameters. */
  setParams(params: Partial<Own>): void;
  canGoBack(): boolean;
  /** Closes this screen and those above it in its stack; nothing once it is closed. */
  goBack(): void;
  /** The same for the screen with this `route.key`. */
  goBackFrom(key: string): void;
  /** Closes this screen and those beneath it, so many in all. A modal that runs out of screens closes. */
  pop(count: number): void;
  /** Back to the stack's first screen, or to an order's confirmation beneath: once closed, nobody finds that again. */
  popToTop(): void;
  isFocused(): boolean;
  /** Calls on every return to the screen; the first showing counts too. Gives what ends it. */
  onFocus(listener: () => void): () => void;
  onBlur(listener: () => void): () => void;
}

export interface ScreenProps<P extends object = Record<string, unknown>> {
  readonly navigation: AppNavigation<P>;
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
    navigate: (name, ...handed) => NavigationService.go({ kind: 'navigate', name }, ...handed),
    open: (name, ...handed) => {
      const kind = navigation.getState().routeNames.includes(name) ? 'push' : 'open';
      if (!hasOpened(name)) NavigationService.go({ kind, name }, ...handed);
    },
    push: (name, ...handed) => {
      if (!hasOpened(name)) NavigationService.go({ kind: 'push', name }, ...handed);
    },
    replace: (name, ...[params]) => NavigationService.move(key, { kind: 'replace', name, params }),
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
export function useAppNavigation<Own extends object = never>(): AppNavigation<Own> {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { key } = useRoute();
  return useMemo(() => toAppNavigation(navigation, key), [navigation, key]);
}
