import { NavigationService } from './NavigationService';
import { RouteNames } from './RouteNames';

/** Whether the tabs are there: not during launch and first run, nor behind a stop screen. */
export function isShopOpen(): boolean {
  const root = NavigationService.navigation?.getRootState();
  return root?.routes[root.index ?? 0]?.name === RouteNames.app;
}
