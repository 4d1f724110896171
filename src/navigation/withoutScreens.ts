import { confirmationRoutes } from './navigatorTree';
import { checkoutRouteMap } from './RouteMap';
import { RouteNames } from './RouteNames';
import type { NavigationEntry, NavigationTreeState } from './resolveNavigation';

const { homeStack, searchStack, basketStack, favouritesStack, myAccountStack } = RouteNames;

/** Every tab has the checkout's screens under names of its own; this gives the common one. */
const commonNames = new Map<string, string>([
  ...[homeStack, searchStack, basketStack, favouritesStack, myAccountStack].flatMap((prefix) =>
    Object.entries(checkoutRouteMap(prefix)).map(([common, own]): [string, string] => [own, common]),
  ),
  ...confirmationRoutes.map(({ name }): [string, string] => [name, name]),
]);

export const commonNameOf = ({ name }: NavigationEntry): string => commonNames.get(name) ?? name;

/** Whether one of these screens is open anywhere, also in a tab behind. */
export const holdsScreens = (state: NavigationTreeState, names: readonly string[]): boolean =>
  state.routes.some(
    (entry) => names.includes(commonNameOf(entry)) || (!!entry.state && holdsScreens(entry.state, names)),
  );

/** The state without these screens, and without what the checkout has opened above them. */
export function withoutScreens(state: NavigationTreeState, ended: readonly string[]): NavigationTreeState {
  let isAboveEnded = false;
  const remains = ({ name }: NavigationEntry): boolean => {
    const common = commonNames.get(name);
    isAboveEnded = ended.includes(common ?? name) || (isAboveEnded && common !== undefined);
    return !isAboveEnded;
  };
  const routes = state.routes
    .filter(remains)
    .map((entry) => (entry.state ? { ...entry, state: withoutScreens(entry.state, ended) } : entry));
  return routes.length < state.routes.length
    ? { ...state, routes, index: routes.length - 1 }
    : { ...state, routes };
}
