import type { AppNavigation } from '#/navigation/AppNavigation';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import type { ParamsOf } from '#/navigation/ScreenParams';

const { commonWebView, myAccountWebViewAuth } = RouteNames;

/** Shows a menu entry's page, or that of a record like one, in the tab that the screen is in, or above its modal. */
export const openWebPage = (navigation: AppNavigation, data: ParamsOf<'CommonWebViewScreen'>['data']): void =>
  navigation.open(routeInStack(navigation.stackId, commonWebView, myAccountWebViewAuth), { data });
