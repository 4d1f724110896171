import type { ListItemPartContent } from '#/components/molecules/ListItemPart';
import { PlatformUtils } from '#/utils/PlatformUtils';

export const searchGlyph = (): ListItemPartContent =>
  PlatformUtils.isIOS()
    ? { type: 'icon', iconName: 'search', iconSize: 12 }
    : { type: 'icon', iconName: 'android-search', iconSize: 24 };
