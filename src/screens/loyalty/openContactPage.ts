import { NavigationUtils } from '#/links/NavigationUtils';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';

export const openContactPage = (navigation: AppNavigation): void =>
  navigation.navigate(NavigationUtils.getRouteForStack(RouteNames.commonWebView, navigation), {
    data: NavigationUtils.getContactUsNavigationNode(),
  });
