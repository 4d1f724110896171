import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import { RouteNames } from '#/navigation/RouteNames';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Images } from '#/theme/Images';
import type { GlyphName } from '#/theme/icons/glyphs';
import type { TabBarIconProps } from './TabBarIcon';

const { t } = I18nService;

const tabs: Readonly<Record<string, { readonly glyph: string; readonly label: () => string }>> = {
  [RouteNames.homeStack]: {
    glyph: 'home',
    label: () => (ConfigHelper.isConceptKarvel() ? t('screenTitle:karvel') : t('screenTitle:home')),
  },
  [RouteNames.shopStack]: {
    glyph: 'shop',
    label: () => (ConfigHelper.isConceptVorn() ? t('screenTitle:shopTab') : t('screenTitle:shop')),
  },
  [RouteNames.basketStack]: { glyph: 'basket', label: () => t('screenTitle:Basket') },
  [RouteNames.favouritesStack]: { glyph: 'favourite', label: () => t('screenTitle:favourites') },
  [RouteNames.myAccountStack]: { glyph: 'my-account', label: () => t('screenTitle:myAccount') },
};

/** What the bar shows of a tab; brands with a theme have newer icons and may have a picture of their own. */
export function tabNavigationOptions(tab: string) {
  const { glyph, label: labelOf } = tabs[tab];
  const label = labelOf();
  const style = ConfigHelper.isThemeSupport ? 'new' : 'legacy';
  return {
    label,
    accessibilityLabel:
      AutomationUtils.testProps(`btnTabBar${label.replaceAll(' ', '')}`).accessibilityLabel ?? label,
    testID: 'btnTabBarIcon',
    icon: (isFocused: boolean): Omit<TabBarIconProps, 'color'> => ({
      name: `${style}-${glyph}` as GlyphName,
      badge: tab === RouteNames.basketStack,
      imagePath:
        tab === RouteNames.homeStack
          ? Images[isFocused ? 'tabLogoSelected' : 'tabLogoUnSelected']
          : undefined,
    }),
  };
}
