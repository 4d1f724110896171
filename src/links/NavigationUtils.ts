import { DeepLinks } from './DeepLinks';
import { DefaultDepartment } from './DefaultDepartment';
import { LinkParts } from './LinkParts';
import { LinkTests } from './LinkTests';
import { OutsideApps } from './OutsideApps';
import { openNode } from './openNode';
import { openSiteUrl } from './openSiteUrl';
import { ScreenMoves } from './ScreenMoves';
import { SearchLinks } from './SearchLinks';
import { ShopAddress } from './ShopAddress';

/** The app's one way from links and menu entries to screens, and what its callers ask about links. */
export const NavigationUtils = {
  ...LinkTests,
  ...LinkParts,
  ...SearchLinks,
  ...ShopAddress,
  ...ScreenMoves,
  ...OutsideApps,
  ...DefaultDepartment,
  ...DeepLinks,
  navigate: openNode,
  navigateToUrl: openSiteUrl,
};
