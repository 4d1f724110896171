import type { AppNavigation } from '#/navigation/AppNavigation';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import type { ParamsOf } from '#/navigation/ScreenParams';

/** Shows a menu entry's page, or that of a record like one, in the tab or modal that the screen is in. */
export const openWebPage = (navigation: AppNavigation, data: ParamsOf<'CommonWebViewScreen'>['data']): void =>
  navigation.open(routeInStack(navigation.stackId, RouteNames.commonWebView), { data });
