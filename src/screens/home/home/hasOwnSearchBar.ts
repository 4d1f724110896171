import { ConfigHelper } from '#/config/ConfigHelper';
import { PlatformUtils } from '#/utils/PlatformUtils';

/** Whether the home page begins with a search bar of its own, below the header. */
export const hasOwnSearchBar = (): boolean =>
  !ConfigHelper.isThemeSupport && !ConfigHelper.isSearchHeaderEnabled() && PlatformUtils.isAndroid();
