import { ConfigHelper } from '#/config/ConfigHelper';
import { NavigationNode } from '#/features/home/models/NavigationNode';
import { openWebPage } from '#/links/openWebPage';
import type { AppNavigation } from '#/navigation/AppNavigation';

export const openHelpCentre = (navigation: AppNavigation): void =>
  openWebPage(navigation, new NavigationNode(false, 'STATIC', ConfigHelper.getHelpCentreLink()));
