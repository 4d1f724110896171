import { NavigationUtils } from '#/links/NavigationUtils';
import { openWebPage } from '#/links/openWebPage';
import type { AppNavigation } from '#/navigation/AppNavigation';

export const openContactPage = (navigation: AppNavigation): void =>
  openWebPage(navigation, NavigationUtils.getContactUsNavigationNode());
