import { ConfigHelper } from '#/config/ConfigHelper';
import { NavigationNode } from '#/features/home/models/NavigationNode';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';

export const openHelpCentre = (navigation: AppNavigation): void =>
  navigation.navigate(routeInStack(navigation.stackId, RouteNames.commonWebView), {
    data: new NavigationNode(false, 'STATIC', ConfigHelper.getHelpCentreLink()),
  });
