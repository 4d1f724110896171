import type { Container } from './navigatorTree';
import { RouteNames } from './RouteNames';
import {
  childOf,
  entryFor,
  merged,
  type NavigationEntry,
  type NavigationParams,
  type NavigationTreeState,
  registers,
} from './resolveNavigation';
import type { RouteName } from './ScreenParams';
import { commonNameOf } from './withoutScreens';

/** What a screen does with its own entry, wherever that lies by now. */
export type Move =
  /** The entry, those above it in its stack, and as many beneath it as make up the count. */
  | { readonly kind: 'close'; readonly count: number }
  | { readonly kind: 'popToTop' }
  | { readonly kind: 'replace'; readonly name: RouteName; readonly params?: NavigationParams }
  | { readonly kind: 'setParams'; readonly params: NavigationParams };

type Entries = readonly NavigationEntry[];

const swapped = (routes: Entries, index: number, entry: NavigationEntry): Entries =>
  routes.map((old, i) => (i === index ? entry : old));

function moved(node: Container, routes: Entries, index: number, move: Move): Entries | undefined {
  if (move.kind === 'setParams') return swapped(routes, index, merged(routes[index], move.params));
  if (node.type !== 'stack') return undefined;
  if (move.kind === 'popToTop') {
    const order = routes.slice(0, index).map(commonNameOf).lastIndexOf(RouteNames.orderConfirmation);
    return routes.slice(0, Math.max(order, 0) + 1);
  }
  if (move.kind === 'close') return routes.slice(0, Math.max(index + 1 - move.count, 0));
  return registers(node, move.name) ? swapped(routes, index, entryFor(move)) : undefined;
}

const holding = (node: Container, state: NavigationTreeState, routes: Entries): NavigationTreeState =>
  node.type === 'stack' ? { ...state, routes, index: routes.length - 1 } : { ...state, routes };

/** The state after a screen's move; nothing when the screen has been closed meanwhile or cannot do that. */
export function resolveMove(
  node: Container,
  state: NavigationTreeState | undefined,
  key: string,
  move: Move,
): NavigationTreeState | undefined {
  if (!state) return undefined;
  for (const [index, entry] of state.routes.entries()) {
    if (entry.key === key) {
      const routes = moved(node, state.routes, index, move);
      return routes && holding(node, state, routes);
    }
    const child = childOf(node, entry.name);
    const inner = child && resolveMove(child, entry.state, key, move);
    if (!inner) continue;
    // A modal closes with its first screen. What has nothing beneath it keeps that screen.
    if (inner.routes.length === 0 && node.type === 'stack' && index > 0)
      return holding(node, state, state.routes.slice(0, index));
    const kept = inner.routes.length
      ? inner
      : { ...inner, index: 0, routes: entry.state?.routes.slice(0, 1) ?? [] };
    return holding(node, state, swapped(state.routes, index, { ...entry, state: kept }));
  }
  return undefined;
}
