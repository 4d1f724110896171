import type { Container } from './navigatorTree';
import { RouteNames } from './RouteNames';
import { withoutScreens } from './withoutScreens';

/** A flat record; what it holds is between the caller and the screen. */
export type NavigationParams = Readonly<object>;

export interface NavigationRequest {
  /**
   * navigate: back to the nearest entry of that name if there is one, with these parameters laid over its own; open: a
   * new entry in its place; push: always one more; replace: in place of the top.
   */
  readonly kind: 'navigate' | 'open' | 'push' | 'replace';
  readonly name: string;
  readonly params?: NavigationParams;
}

/** The library's state; a container that was never drawn has none yet. */
export interface NavigationTreeState {
  readonly key?: string;
  readonly index?: number;
  readonly routes: readonly NavigationEntry[];
}

export interface NavigationEntry {
  readonly name: string;
  readonly key?: string;
  readonly params?: NavigationParams;
  readonly state?: NavigationTreeState;
}

export const childOf = (node: Container, name: string): Container | undefined => {
  const route = node.routes.find((r) => r.name === name);
  return route && 'child' in route ? route.child : undefined;
};
export const registers = (node: Container, name: string) => node.routes.some((route) => route.name === name);
const topOf = (state: NavigationTreeState) => state.index ?? state.routes.length - 1;

let made = 0;
/** With a key the library takes the entry as it is: the next request of the same moment finds it in place. */
export const entryFor = ({ name, params }: Omit<NavigationRequest, 'kind'>): NavigationEntry => {
  made += 1;
  return { name, key: `${name}-${made}`, ...(params && { params }) };
};

/** How a container opens by itself. */
const fresh = (node: Container): NavigationTreeState => ({
  index: 0,
  routes: (node.type === 'tab' ? node.routes : node.routes.slice(0, 1)).map(({ name }) => entryFor({ name })),
});

/** Keeps what else the library knows about the container. */
const put = (
  state: NavigationTreeState,
  routes: readonly NavigationEntry[],
  index: number,
): NavigationTreeState => ({ ...state, routes, index });

export const merged = (entry: NavigationEntry, params: NavigationParams | undefined): NavigationEntry =>
  params ? { ...entry, params: { ...entry.params, ...params } } : entry;

function focusChild(
  node: Container,
  state: NavigationTreeState,
  name: string,
  change: { readonly state?: NavigationTreeState; readonly params?: NavigationParams },
): NavigationTreeState {
  const apply = (entry: NavigationEntry): NavigationEntry => ({
    ...merged(entry, change.params),
    ...(change.state ? { state: change.state } : {}),
  });
  const index = state.routes.findIndex((entry) => entry.name === name);
  if (node.type === 'switch') return put(state, [apply(state.routes[index] ?? entryFor({ name }))], 0);
  // A tab that is left gives up its confirmation, which would stand in the place of the tab's own screen.
  const left = topOf(state) === index ? state : withoutScreens(state, [RouteNames.orderConfirmation]);
  return put(
    state,
    left.routes.map((entry, i) => (i === index ? apply(entry) : entry)),
    index,
  );
}

/** Only the innermost stack in front may take a replacement. */
function replaceTop(
  node: Container,
  state: NavigationTreeState,
  request: NavigationRequest,
): NavigationTreeState | undefined {
  const top = topOf(state);
  const entry = state.routes[top];
  const child = childOf(node, entry.name);
  if (child) {
    const inner = replaceTop(child, entry.state ?? fresh(child), request);
    return inner && put(state, [...state.routes.slice(0, top), { ...entry, state: inner }], top);
  }
  return node.type === 'stack' && registers(node, request.name)
    ? put(state, [...state.routes.slice(0, top), entryFor(request)], top)
    : undefined;
}

/**
 * Where a request leads: the new state, or nothing when no container knows the name. The container in front is
 * asked first, then the ones around it, then those that are not open.
 */
export function resolveNavigation(
  node: Container,
  current: NavigationTreeState | undefined,
  request: NavigationRequest,
  isBehind = false,
): NavigationTreeState | undefined {
  const state = current ?? fresh(node);
  if (request.kind === 'replace') return replaceTop(node, state, request);
  const top = topOf(state);

  for (let i = top; i >= 0; i--) {
    const entry = state.routes[i];
    const child = childOf(node, entry.name);
    const inner = child && resolveNavigation(child, entry.state, request);
    if (inner)
      return node.type === 'stack'
        ? put(state, [...state.routes.slice(0, i), { ...entry, state: inner }], i)
        : focusChild(node, state, entry.name, { state: inner });
    if (node.type !== 'stack') break;
  }

  if (registers(node, request.name)) {
    if (node.type !== 'stack') return focusChild(node, state, request.name, { params: request.params });
    const names = request.kind === 'push' ? [] : state.routes.map(({ name }) => name);
    // In a tab behind, the walk is over: the lowest one counts.
    const i = isBehind ? names.indexOf(request.name) : names.lastIndexOf(request.name);
    if (i < 0) return put(state, [...state.routes, entryFor(request)], state.routes.length);
    const entry = request.kind === 'open' ? entryFor(request) : merged(state.routes[i], request.params);
    return put(state, [...state.routes.slice(0, i), entry], i);
  }

  for (const route of node.routes) {
    if (!('child' in route) || state.routes[top].name === route.name) continue;
    const open = state.routes.find((entry) => entry.name === route.name);
    // A flow opens on the asked screen alone: its first screen, lying beneath, would start to work unseen.
    const alone = registers(route.child, request.name) && { index: 0, routes: [entryFor(request)] };
    if (node.type === 'stack') {
      if (open || !alone) continue;
      return put(state, [...state.routes, { ...entryFor(route), state: alone }], state.routes.length);
    }
    if (node.type === 'switch' && alone && 'screen' in route.child.routes[0])
      return focusChild(node, state, route.name, { state: alone });
    const inner = resolveNavigation(route.child, open?.state, request, true);
    if (inner) return focusChild(node, state, route.name, { state: inner });
  }
  return undefined;
}

/** The screen in front. */
export function frontRoute(state: NavigationTreeState | undefined): NavigationEntry | undefined {
  let entry = state?.routes[topOf(state)];
  while (entry?.state) entry = entry.state.routes[topOf(entry.state)];
  return entry;
}

export const frontRouteName = (state: NavigationTreeState | undefined): string | null =>
  frontRoute(state)?.name ?? null;
