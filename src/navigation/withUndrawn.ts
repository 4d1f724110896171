import type { NavigationTreeState } from './resolveNavigation';

/**
 * The library reports only the containers that are drawn. What an earlier move of the same moment has put into the
 * others is taken from its store, or the next move would wipe it out.
 */
export function withUndrawn(
  drawn: NavigationTreeState | undefined,
  stored: NavigationTreeState | undefined,
): NavigationTreeState | undefined {
  if (!drawn || !stored) return drawn ?? stored;
  const routes = drawn.routes.map((entry) => {
    const state = withUndrawn(entry.state, stored.routes.find(({ key }) => key === entry.key)?.state);
    return state ? { ...entry, state } : entry;
  });
  return { ...drawn, routes };
}
