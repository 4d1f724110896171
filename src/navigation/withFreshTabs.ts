import type { Container } from './navigatorTree';
import { childOf, type NavigationTreeState } from './resolveNavigation';

/** The same screens, but for those that lie above the first one of a tab. */
export const withFreshTabs = (node: Container, state: NavigationTreeState): NavigationTreeState => ({
  ...state,
  routes: state.routes.map((entry) => {
    const child = childOf(node, entry.name);
    if (!child || !entry.state) return entry;
    const inner =
      node.type === 'tab'
        ? { ...entry.state, index: 0, routes: entry.state.routes.slice(0, 1) }
        : withFreshTabs(child, entry.state);
    return { ...entry, state: inner };
  }),
});
