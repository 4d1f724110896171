import { recordScreenView } from '#/platform/vendors/screenViews';
import { navigatorTree } from './navigatorTree';
import { RouteNames } from './RouteNames';
import {
  entryFor,
  frontRouteName,
  type NavigationParams,
  type NavigationRequest,
  type NavigationTreeState,
  resolveNavigation,
} from './resolveNavigation';

/** What the service needs of the navigation container. */
export interface TopLevelNavigator {
  getRootState(): NavigationTreeState | undefined;
  resetRoot(state: NavigationTreeState): void;
}

let navigator: TopLevelNavigator | undefined;

function go(request: NavigationRequest): void {
  const next = navigator && resolveNavigation(navigatorTree, navigator.getRootState(), request);
  if (next) navigator?.resetRoot(next);
}

/** Going to screens by name, from anywhere. Before the container is there nothing happens. */
export const NavigationService = {
  setTopLevelNavigator(handle: TopLevelNavigator): void {
    navigator = handle;
  },
  get navigation(): TopLevelNavigator | undefined {
    return navigator;
  },

  go,
  navigationToScreen: (name: string, params: NavigationParams = {}): void =>
    go({ kind: 'navigate', name, params }),
  navigationToScreenByStackAction(kind: string, name: string, params: NavigationParams = {}): void {
    if (kind === 'push' || kind === 'replace') go({ kind, name, params });
  },

  /** Closes every modal and card and starts all tabs anew; nothing while the app itself is not shown. */
  resetAppStack(): void {
    const root = navigator?.getRootState();
    const app = root?.routes[root.index ?? 0];
    if (app?.name !== RouteNames.app) return;
    const state = { ...app.state, index: 0, routes: [entryFor({ name: RouteNames.appStack })] };
    navigator?.resetRoot({ ...root, index: 0, routes: [{ ...app, state }] });
  },

  getCurrentScreen: (): string => frontRouteName(navigator?.getRootState()) ?? '',
  getCurrentScreenName: (): string => NavigationService.getCurrentScreen().replace('Screen', ''),
  getRouteName: frontRouteName,
  getCurrentRoute: frontRouteName,

  onNavigationStateChange(
    previous: NavigationTreeState | undefined,
    next: NavigationTreeState | undefined,
  ): void {
    const name = frontRouteName(next);
    if (name && name !== frontRouteName(previous)) recordScreenView(name);
  },
};
